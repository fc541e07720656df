import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { ErrorState, HStack, IconPlus, RowGuard, Tap } from '@/design-system';
import { RADIUS, SP, TYPE, USER_ACCENT } from '@/design-system/theme';

import { PlacementFields } from '../form/placement-fields';
import { RequestFormPage } from '../form/request-form-page';
import { SellRowCard } from './sell-row-card';
import { useSellForm, type SellForm } from './use-sell-form';

/** A household offers sorted recyclables to the buying points. */
export function UserSellScreen() {
  const t = useT();
  const form = useSellForm();

  return (
    <RequestFormPage
      title={t('Дахивар тушаах')}
      sendLabel={t('Зарах хүсэлт илгээх')}
      form={form}
      accent={USER_ACCENT}
    >
      <SellFormFields form={form} />
    </RequestFormPage>
  );
}

function SellFormFields({ form }: { form: SellForm }) {
  const t = useT();
  const moved = useRowsMoved(form.rows.map(({ key }) => String(key)));

  return (
    <>
      <View style={styles.rows}>
        <HStack gap={10}>
          <Text style={styles.label}>{t('Тушаах материал')}</Text>
          <Tap hitSlop={6} onPress={form.addRow} style={styles.add}>
            <IconPlus size={15} color={USER_ACCENT.fg} />
            <Text style={styles.addLabel}>{t('Мөр нэмэх')}</Text>
          </Tap>
        </HStack>
        {form.catalogFailed ? <ErrorState onRetry={form.retryCatalog} /> : null}
        {form.rows.map((row, index) => (
          <RowGuard key={row.key} moved={moved}>
            <SellRowCard row={row} position={index + 1} form={form} accent={USER_ACCENT} />
          </RowGuard>
        ))}
      </View>
      <PlacementFields form={form} accent={USER_ACCENT} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: SP.md },
  label: { ...TYPE.strong, flex: 1, letterSpacing: -0.2 },
  add: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.xs,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
    backgroundColor: USER_ACCENT.soft,
  },
  addLabel: { ...TYPE.strongXs, color: USER_ACCENT.fg },
});

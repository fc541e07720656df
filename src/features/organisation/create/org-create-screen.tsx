import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { InlineNote, PrimaryButton, SelectField } from '@/design-system';
import { ORG_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { OrgPlanStrip } from '@/features/organisation/org-plan-strip';
import { Shell } from '@/widgets/frames/shell';
import { FormLabel } from '@/widgets/pickers/form-label';
import { TimeWindowPicker } from '@/widgets/pickers/time-window-picker';

import { CenterField } from './center-field';
import { MaterialsField } from './materials-field';
import { NotAcceptedWarning } from './not-accepted-warning';
import { OrgOrderTicket } from './org-order-ticket';
import { OriginCard } from './origin-card';
import { useOrderForm, type PlacedOrder } from './use-order-form';

/** The form for having recyclables collected. It turns into the order's ticket. */
export function OrgCreateScreen() {
  const [placed, setPlaced] = useState<PlacedOrder | null>(null);
  return placed ? <OrgOrderTicket {...placed} /> : <OrderForm onPlaced={setPlaced} />;
}

function OrderForm({ onPlaced }: { onPlaced: (order: PlacedOrder) => void }) {
  const t = useT();
  const { time, center, showErrors, ...form } = useOrderForm(onPlaced);

  return (
    <Shell role="org" showBack title={t('Дахивар тушаах')} contentStyle={styles.body}>
      <OrgPlanStrip />
      <OriginCard origin={form.origin} />
      <MaterialsField materials={form.materials} showErrors={showErrors} />
      <View>
        <FormLabel>{t('Авах өдөр')}</FormLabel>
        <SelectField
          title={t('Авах өдрөө сонгоно уу')}
          emptyLabel={t('Өдөр сонгох…')}
          accent={ORG_ACCENT.fg}
          options={time.dateOptions.map(({ value, label, sub }) => ({
            id: value,
            label: `${label} · ${sub}`,
          }))}
          value={time.date}
          onChange={(day) => time.setDate(day ?? '')}
        />
      </View>
      <View style={styles.field}>
        <TimeWindowPicker
          date={time.date}
          value={time.tods}
          onToggle={time.toggleTod}
          accent={ORG_ACCENT}
        />
        {showErrors && time.tods.size === 0 ? (
          <InlineNote>{t('Энд хоосон байна — дор хаяж нэгийг сонгоно уу')}</InlineNote>
        ) : null}
      </View>
      <CenterField choice={center} />
      <NotAcceptedWarning choice={center} onDrop={form.dropNotAccepted} />
      <InlineNote style={styles.error}>{form.error}</InlineNote>
      <PrimaryButton
        accent={ORG_ACCENT.fg}
        busy={form.busy}
        busyLabel={t('Үүсгэж байна…')}
        onPress={form.submit}
      >
        {t('Захиалга үүсгэх')}
      </PrimaryButton>
    </Shell>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.xl, padding: SP.xl },
  field: { gap: 6 },
  error: { padding: SP.md, borderRadius: RADIUS.md, backgroundColor: TOKENS.redSoft },
});

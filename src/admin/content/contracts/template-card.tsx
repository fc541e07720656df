import { StyleSheet, Text } from 'react-native';

import {
  ACard,
  AdminField,
  AdminInput,
  OptionChips,
  ReadGate,
  RowSwitch,
  TEXT,
  SaveBtn,
} from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack, IconUpload } from '@/design-system';
import { SP } from '@/design-system/theme';

import { TEMPLATE_AUDIENCES } from './template-rules';
import { useTemplateForm } from './use-template-form';

export function TemplateCard() {
  const t = useT();
  const { read, audience, choose, values, set, bind, error, saving } = useTemplateForm();

  return (
    <ACard role="form" aria-label={t('Гэрээний загвар')} style={styles.card}>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {t('Гэрээний загвар')}
      </Text>
      <OptionChips options={TEMPLATE_AUDIENCES} value={audience} onChange={choose} />
      <ReadGate read={read}>
        <AdminField label={t('Гарчиг')}>
          <AdminInput placeholder={t('Жишээ: Хамтын ажиллагааны гэрээ')} {...bind('title')} />
        </AdminField>
        <AdminField label={t('Агуулга')}>
          <AdminInput
            multiline
            placeholder={t('Гэрээний бүрэн нөхцөл…')}
            style={styles.terms}
            {...bind('body')}
          />
        </AdminField>
        <HStack gap={SP.xl} align="flex-start">
          <AdminField label={t('Хувилбар')} style={styles.version}>
            <AdminInput inputMode="numeric" placeholder="1" {...bind('version', digitsOf)} />
          </AdminField>
          <AdminField label={t('Төлөв')}>
            <RowSwitch
              on={values.active}
              onLabel={t('Идэвхтэй')}
              offLabel={t('Идэвхгүй')}
              onPress={() => set({ active: !values.active })}
            />
          </AdminField>
        </HStack>
        <ErrorNote>{error}</ErrorNote>
        <SaveBtn
          leadingIcon={IconUpload}
          busy={saving.busy}
          disabled={!read.confirmed}
          onPress={() => void saving.run()}
        />
      </ReadGate>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  terms: { minHeight: 200, maxHeight: 320 },
  version: { width: 96 },
});

import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, AdminField, AdminInput, TEXT, type Editor, SaveBtn } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { CheckRow, ErrorNote, HStack } from '@/design-system';
import { SP } from '@/design-system/theme';

import { AUDIENCES, BODY_MAX, TITLE_MAX, type CampaignDraft } from './campaign-draft';
import type { Campaign } from './records';
import { ScheduleFields } from './schedule-fields';
import { SoftChips } from './soft-chips';

export function CampaignForm({ editor }: { editor: Editor<Campaign, CampaignDraft> }) {
  const t = useT();
  const { form, values, set, bind, submit, cancel } = editor;
  if (!form) return null;

  const title = form.isNew ? t('Шинэ мэдэгдэл') : t('Мэдэгдэл засах');
  const saving = form.running !== null;

  return (
    <ACard key={form.key} role="form" aria-label={title} style={styles.card}>
      <Text accessibilityRole="header" style={TEXT.heading}>
        {title}
      </Text>
      <ErrorNote>{form.error}</ErrorNote>
      <AdminField label={t('Гарчиг')}>
        <AdminInput
          maxLength={TITLE_MAX}
          placeholder={t('Жишээ: Дахивраа мөнгө болгоорой')}
          {...bind('title')}
        />
      </AdminField>
      <AdminField label={t('Текст')} hint={`${values.body.length}/${BODY_MAX}`}>
        <AdminInput
          multiline
          maxLength={BODY_MAX}
          placeholder={t('Түгжээний дэлгэц дээр харагдах богино текст')}
          {...bind('body')}
        />
      </AdminField>
      <SoftChips
        label={t('Хэнд')}
        options={AUDIENCES.map(({ value, label }) => ({ value, label: t(label) }))}
        chosen={[values.audience]}
        onPress={(audience) => set({ audience })}
      />
      <ScheduleFields values={values} set={set} bind={bind} />
      <CheckRow checked={values.active} onPress={() => set({ active: !values.active })}>
        {t('Идэвхтэй')}
      </CheckRow>
      <HStack wrap gap={SP.sm}>
        <SaveBtn busy={saving} onPress={submit} />
        <AdminBtn tone="ghost" disabled={saving} onPress={cancel}>
          {t('Болих')}
        </AdminBtn>
      </HStack>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
});

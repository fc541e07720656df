import { StyleSheet, Text } from 'react-native';

import { AdminField, AdminInput, TEXT } from '@/admin/kit';
import { pad2 } from '@/core/format/calendar';
import { useT } from '@/core/language/use-t';
import { toggled } from '@/core/toggled';
import type { Fields } from '@/core/use-fields';
import { useNow } from '@/core/use-now';
import { HStack, SelectField } from '@/design-system';
import { SP } from '@/design-system/theme';

import { cleanSchedule, type CampaignDraft } from './campaign-draft';
import { previewLine } from './campaign-texts';
import { validateSchedule } from './schedule';
import { weekdayLabel } from './schedule-label';
import { SoftChips } from './soft-chips';

const numbersBelow = (length: number) =>
  Array.from({ length }, (_, value) => ({ id: String(value), label: pad2(value) }));

const HOURS = numbersBelow(24);
const MINUTES = numbersBelow(60);
const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0].map((value) => ({ value, label: weekdayLabel(value) }));

const DATE_INPUT = { autoCapitalize: 'none', keyboardType: 'numbers-and-punctuation' } as const;
const trimmed = (text: string) => text.trim();

/** The schedule's fields, followed by a preview of the schedule or its validation error. */
export function ScheduleFields({ values, set, bind }: Fields<CampaignDraft>) {
  const t = useT();
  const now = useNow();
  const once = values.repeat === 'once';
  const schedule = cleanSchedule(values);
  const problem = validateSchedule(schedule, now);

  return (
    <>
      <SoftChips
        label={t('Давтамж')}
        options={[
          { value: 'once', label: t('Нэг удаа') },
          { value: 'daily', label: t('Өдөр бүр') },
          { value: 'weekly', label: t('7 хоног бүр') },
        ]}
        chosen={[values.repeat]}
        onPress={(repeat) => set({ repeat })}
      />
      {values.repeat === 'weekly' ? (
        <SoftChips
          label={t('Гарагууд')}
          options={WEEKDAYS}
          chosen={values.weekdays}
          onPress={(day) => set(({ weekdays }) => ({ weekdays: toggled(weekdays, day) }))}
        />
      ) : null}
      <HStack gap={SP.md} align="flex-end">
        <AdminField label={t('Цаг (УБ)')} style={styles.half}>
          <SelectField
            title={t('Илгээх цаг')}
            emptyLabel={t('Цаг')}
            options={HOURS}
            value={String(values.hour)}
            onChange={(hour) => set({ hour: Number(hour) })}
          />
        </AdminField>
        <AdminField label={t('Минут')} style={styles.half}>
          <SelectField
            title={t('Илгээх минут')}
            emptyLabel={t('Минут')}
            options={MINUTES}
            value={String(values.minute)}
            onChange={(minute) => set({ minute: Number(minute) })}
          />
        </AdminField>
      </HStack>
      <AdminField label={once ? t('Огноо') : t('Эхлэх огноо (заавал биш)')}>
        <AdminInput {...DATE_INPUT} placeholder="2026-09-20" {...bind('startDate', trimmed)} />
      </AdminField>
      {once ? null : (
        <AdminField label={t('Дуусах огноо (заавал биш)')}>
          <AdminInput {...DATE_INPUT} placeholder="2026-12-31" {...bind('endDate', trimmed)} />
        </AdminField>
      )}
      <Text style={problem ? TEXT.error : TEXT.prose}>
        {problem ? t(problem) : previewLine(schedule, now, t)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
});

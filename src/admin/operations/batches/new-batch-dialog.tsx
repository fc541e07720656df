/*
 * Lets staff pick a week and has the server generate its settlement batch. The chosen Monday is
 * the dialog's own state: the arrows move it by seven days, and confirming sends it as a day key.
 * The action's busy flag and error feed the modal, and the parent takes the dialog away through
 * `onClose`.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AdminField, ConfirmModal, TEXT, useStaffAction } from '@/admin/kit';
import { dayKey, startOfDay, startOfWeek } from '@/core/format/calendar';
import { useT } from '@/core/language/use-t';
import { HStack, IconButton, IconChevronLeft, IconChevronRight, IconCoins } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { adminGenerateSettlementBatch } from './calls';

/** Asks for the batch of a week, this one at first. Mount it to open it. */
export function NewBatchDialog({ onClose }: { onClose: () => void }) {
  const t = useT();
  // The initialiser runs once per mount, so a dialog that is mounted again starts from the current
  // week.
  const [monday, setMonday] = useState(() => startOfWeek(Date.now()));

  const creation = useStaffAction(() => adminGenerateSettlementBatch({ weekOf: dayKey(monday) }), {
    done: t('Багц үүслээ'),
    failed: 'Багц үүсгэхэд алдаа гарлаа.',
    onDone: onClose,
    onNoAnswer: onClose,
  });

  // Both arrows share these props and differ in the sign of the days. Steps of 7 from a Monday
  // land on a Monday, which the server call relies on for its week.
  const step = (days: number) => ({
    background: TOKENS.chipBg,
    // The updater form makes two quick presses move two weeks.
    onPress: () => setMonday((current) => startOfDay(current, days)),
  });

  return (
    <ConfirmModal
      open
      icon={IconCoins}
      title={t('Тооцооны багц үүсгэх')}
      body={t(
        'Сонгосон долоо хоногийн тооцооны багцыг сервер дээр үүсгэнэ. Долоо хоног нь даваа гарагаас эхэлнэ.',
      )}
      confirmLabel={t('Үүсгэх')}
      busyLabel={t('Үүсгэж байна…')}
      busy={creation.busy}
      error={creation.error}
      onConfirm={() => void creation.run()}
      onClose={onClose}
    >
      <AdminField label={t('Долоо хоног (даваа гараг)')}>
        <HStack>
          <IconButton icon={IconChevronLeft} label={t('Өмнөх долоо хоног')} {...step(-7)} />
          <Text style={[TEXT.dialogTitle, styles.week]}>{dayKey(monday)}</Text>
          <IconButton icon={IconChevronRight} label={t('Дараагийн долоо хоног')} {...step(7)} />
        </HStack>
      </AdminField>
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  week: { flex: 1, textAlign: 'center' },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Unrepeatable } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import {
  BottomSheet,
  FormButtons,
  OptionRow,
  ScrollArea,
  TextField,
  useToast,
} from '@/design-system';
import { SP, TYPE, type Accent } from '@/design-system/theme';
import { reportOrderIssue } from '@/domain/fleet/calls';
import {
  ORDER_ISSUE_LABELS,
  ORDER_ISSUE_NOTE_MAX_LENGTH,
  ORDER_ISSUE_REASONS,
  type OrderIssueReason,
} from '@/domain/fleet/order-issues';

interface IssueSheetProps {
  orderId: string;
  accent: Accent;
  onClose: () => void;
}

/** Tells the buying point of a problem with the planned vehicle. Mount it anew for each report. */
export function IssueSheet({ orderId, accent, onClose }: IssueSheetProps) {
  const t = useT();
  const toast = useToast();
  const [reason, setReason] = useState<OrderIssueReason>();
  const [note, setNote] = useState('');

  async function send() {
    if (!reason) return;
    await reportOrderIssue({ orderId, reason, note: note.trim() || null });
    toast.success(t('Мэдэгдэл илгээгдлээ'));
  }
  const report = useAction(send, 'Илгээхэд алдаа гарлаа.', {
    hold: true,
    onDone: onClose,
    onError(message, failure) {
      toast.error(message);
      // It may have been sent, which the card behind the sheet tells.
      if (failure instanceof Unrepeatable) onClose();
    },
  });

  return (
    <BottomSheet label={t('Юу болсон бэ?')} onClose={onClose}>
      <ScrollArea contentContainerStyle={styles.content}>
        <View>
          <Text accessibilityRole="header" style={TYPE.titleSm}>
            {t('Юу болсон бэ?')}
          </Text>
          <Text style={styles.line}>{t('Мэдэгдэл цэг рүү очно. Захиалга цуцлагдахгүй.')}</Text>
        </View>
        <View accessibilityRole="radiogroup" style={styles.reasons}>
          {ORDER_ISSUE_REASONS.map((key) => (
            <OptionRow
              key={key}
              radio
              label={t(ORDER_ISSUE_LABELS[key])}
              selected={key === reason}
              accent={accent.fg}
              onPress={() => setReason(key)}
            />
          ))}
        </View>
        <TextField
          multiline
          placeholder={t('Нэмж тайлбарлах (заавал биш)')}
          maxLength={ORDER_ISSUE_NOTE_MAX_LENGTH}
          value={note}
          onChangeText={setNote}
          style={styles.note}
        />
        <FormButtons
          size="md"
          accent={accent.fg}
          busy={report.busy}
          busyLabel={t('Илгээж байна…')}
          disabled={!reason}
          onCancel={onClose}
          onSubmit={report.run}
        >
          {t('Илгээх')}
        </FormButtons>
      </ScrollArea>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.md, padding: SP.xl },
  line: { ...TYPE.muted, marginTop: SP.xs },
  // Lines the rows' labels up with the title.
  reasons: { marginHorizontal: -SP.md },
  note: { minHeight: 76 },
});

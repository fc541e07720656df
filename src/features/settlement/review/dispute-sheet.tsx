import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ErrorNote, ModalSheet, PrimaryButton, Tap, TextField } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, useRoleAccent } from '@/design-system/theme';
import {
  DISPUTE_REASON_LABEL,
  DISPUTE_REASONS,
  type DisputeReason,
} from '@/domain/settlement/dispute-reasons';

interface DisputeSheetProps {
  busy: boolean;
  /** The owner's failure, which the sheet would otherwise hide. */
  error?: string | null;
  onClose: () => void;
  /** The comment comes exactly as typed. */
  onSubmit: (reason: DisputeReason, comment: string) => void;
}

/** Asks a producer why it disputes a settlement. It is open for as long as it is mounted. */
export function DisputeSheet({ busy, error, onClose, onSubmit }: DisputeSheetProps) {
  const t = useT();
  const accent = useRoleAccent();
  const [reason, setReason] = useState<DisputeReason>();
  const [comment, setComment] = useState('');

  return (
    <ModalSheet title={t('Юунд гомдолтой вэ?')} onClose={onClose}>
      <View style={styles.form}>
        <View accessibilityRole="radiogroup" style={styles.options}>
          {DISPUTE_REASONS.map((option) => {
            const chosen = option === reason;
            return (
              <Tap
                key={option}
                accessibilityRole="radio"
                aria-checked={chosen}
                onPress={() => setReason(option)}
                style={[
                  styles.option,
                  chosen && { backgroundColor: accent.soft, borderColor: accent.fg },
                ]}
              >
                <Text style={[TYPE.mediumLg, chosen && { color: accent.fg }]}>
                  {t(DISPUTE_REASON_LABEL[option])}
                </Text>
              </Tap>
            );
          })}
        </View>
        <TextField
          multiline
          numberOfLines={3}
          placeholder={t('Нэмэлт тайлбар (заавал биш)')}
          value={comment}
          onChangeText={setComment}
        />
        <ErrorNote>{error}</ErrorNote>
        <PrimaryButton
          accent={accent.fg}
          busy={busy}
          busyLabel={t('Илгээж байна…')}
          disabled={!reason}
          onPress={() => reason && onSubmit(reason, comment)}
        >
          {t('Гомдол илгээх')}
        </PrimaryButton>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: SP.md },
  options: { gap: SP.sm },
  option: {
    paddingVertical: SP.md,
    paddingHorizontal: 14,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isUndecided } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { Card, InlineNote, PrimaryButton, StarRating, TextField, useToast } from '@/design-system';
import { ORG_ACCENT, SP, TYPE } from '@/design-system/theme';
import { submitOrderFeedback } from '@/domain/orders/calls';
import { useOrderFeedback } from '@/domain/orders/queries';

/** Asks for the organisation's feedback on a finished order, once; after that it shows it. */
export function OrgOrderFeedbackCard({ orderId }: { orderId: string }) {
  const t = useT();
  const { feedback, ...read } = useOrderFeedback(orderId);

  if (isUndecided(read)) return null;
  if (!feedback) return <FeedbackForm orderId={orderId} />;
  return (
    <Card style={styles.card}>
      <Text style={TYPE.strong}>{t('Таны санал')}</Text>
      <StarRating value={feedback.score} size={20} color={ORG_ACCENT.fg} />
      {feedback.comment ? <Text style={TYPE.prose}>{feedback.comment}</Text> : null}
    </Card>
  );
}

function FeedbackForm({ orderId }: { orderId: string }) {
  const t = useT();
  const toast = useToast();
  const [score, setScore] = useState(5);
  const [comment, setComment] = useState('');

  async function send() {
    await submitOrderFeedback({ orderId, score, comment: comment.trim() || undefined });
    toast.success(t('Санал илгээгдлээ'));
  }
  const sending = useAction(send, 'Санал илгээхэд алдаа гарлаа.', {
    hold: true,
    once: true,
    onError: toast.error,
  });

  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <Text style={TYPE.strong}>{t('Энэ захиалгын талаар санал')}</Text>
        <Text style={TYPE.caption}>{t('Таны үнэлгээ админ болон цэгт илгээгдэнэ.')}</Text>
      </View>
      <StarRating value={score} onPick={setScore} size={30} gap={SP.sm} color={ORG_ACCENT.fg} />
      <TextField
        multiline
        value={comment}
        onChangeText={setComment}
        placeholder={t('Юу болсон талаар бичнэ үү… (заавал биш)')}
        style={styles.field}
      />
      <InlineNote>{sending.error}</InlineNote>
      <PrimaryButton
        size="md"
        accent={ORG_ACCENT.fg}
        busy={sending.busy}
        busyLabel={t('Илгээж байна…')}
        onPress={sending.run}
      >
        {t('Санал илгээх')}
      </PrimaryButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  heading: { gap: 2 },
  field: { minHeight: 72 },
});

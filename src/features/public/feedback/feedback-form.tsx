/*
 * Draws the report form as one card: the kind, the message with its counter, the photos, the error
 * and the send button. It holds no state of its own. `useFeedbackForm` owns what is entered, and
 * the inputs hand their changes straight back to that hook. The hook also decides whether the
 * report can be sent, so a change to what makes a report valid belongs there and not here.
 */
import { StyleSheet, Text } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Card, ErrorNote, PrimaryButton, SelectField, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { FEEDBACK_KIND_LABEL, FEEDBACK_KINDS, FEEDBACK_LIMITS } from '@/domain/feedback/records';
import { textStyles } from '@/features/public/text-styles';

import { AttachmentTiles } from './attachment-tiles';
import { useFeedbackForm } from './use-feedback-form';

/** The card in which a report is written and sent. */
export function FeedbackForm({ accent }: { accent: string }) {
  const t = useT();
  const form = useFeedbackForm();
  // Only the drawing half of the attachments is taken here. The hook itself reads `keys` when it
  // sends and calls `clear` afterwards.
  const { photos, uploading, add, remove } = form.attachments;
  // An upload in progress also makes `canSend` false, so this wording tells the user why the
  // button is disabled.
  const restingLabel = t(uploading ? 'Зураг байршуулж…' : 'Илгээх');

  return (
    <Card style={styles.card}>
      <SelectField
        title={t('Юу болсон бэ?')}
        emptyLabel={t('Төрлөө сонгоно уу')}
        options={FEEDBACK_KINDS.map((id) => ({ id, label: t(FEEDBACK_KIND_LABEL[id]) }))}
        value={form.kind}
        onChange={form.setKind}
        accent={accent}
      />
      <LabelledField label={t('Дэлгэрэнгүй бичнэ үү')}>
        <TextField
          multiline
          label={t('Дэлгэрэнгүй бичнэ үү')}
          placeholder={t('Ж: Захиалга үүсгэх товч дарахад юу ч болохгүй байна.')}
          maxLength={FEEDBACK_LIMITS.maxLength}
          value={form.message}
          onChangeText={form.setMessage}
          style={styles.message}
        />
        <Text style={textStyles.small}>{form.counter}</Text>
      </LabelledField>
      <LabelledField label={dotted(t('Зураг хавсаргах'), t('заавал биш'))}>
        <AttachmentTiles photos={photos} onAdd={add} onRemove={remove} />
      </LabelledField>
      <ErrorNote>{form.error}</ErrorNote>
      <PrimaryButton
        accent={accent}
        busy={form.sending}
        busyLabel={t('Илгээж байна…')}
        disabled={!form.canSend}
        onPress={form.send}
      >
        {restingLabel}
      </PrimaryButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  message: { minHeight: 120 },
});

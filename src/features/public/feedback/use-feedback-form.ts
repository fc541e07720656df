/*
 * Keeps the state of one report and sends it. The kind and message live here, the photos in
 * `useAttachments`, and `useAction` supplies the busy flag and the error that the form shows.
 * `send` passes the kind and the photo keys to the action, and clears the photos when the run
 * succeeds.
 */
import { useState } from 'react';

import { reportedVersion } from '@/core/device/updates';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { submitFeedback } from '@/domain/feedback/calls';
import { FEEDBACK_LIMITS, type FeedbackKind } from '@/domain/feedback/records';

import { useAttachments } from './use-attachments';

/** A report being written. A successful send empties it; a failed one leaves it as it was. */
export function useFeedbackForm() {
  const t = useT();
  const toast = useToast();
  const [kind, setKind] = useState<FeedbackKind | null>(null);
  const [message, setMessage] = useState('');
  // Both the length check and the report use the trimmed text, so a message of spaces has length 0
  // and can't be sent.
  const text = message.trim();

  const sending = useAction(
    async (report: { kind: FeedbackKind; photos: string[] }) => {
      await submitFeedback({
        ...report,
        message: text,
        appVersion: reportedVersion(),
        platform: 'android',
      });
      // Reached only after `submitFeedback` has resolved; a rejection skips the resets and keeps
      // the draft.
      setKind(null);
      setMessage('');
      toast.success(t('Хүсэлт илгээгдлээ. Бид хянаад хариу өгнө.'));
    },
    'Илгээхэд алдаа гарлаа.',
    { hold: true },
  );
  // Photo errors land in the same place as send errors. This needs `sending` to exist first, which
  // is why the action takes the photo keys as an argument.
  const attachments = useAttachments(sending.setError);

  const longEnough = text.length >= FEEDBACK_LIMITS.minLength;
  const canSend = kind !== null && longEnough && !attachments.uploading;

  async function send() {
    if (canSend && (await sending.run({ kind, photos: attachments.keys }))) attachments.clear();
  }

  return {
    kind,
    setKind,
    message,
    setMessage,
    counter: longEnough
      ? `${text.length} / ${FEEDBACK_LIMITS.maxLength}`
      : t('Дор хаяж 10 тэмдэгт бичнэ үү.'),
    attachments,
    canSend,
    send,
    sending: sending.busy,
    error: sending.error,
  };
}

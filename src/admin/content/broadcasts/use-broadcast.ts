import { useEffect, useState } from 'react';

import { usePageError, useStaffAction } from '@/admin/kit';
import { NoAnswer } from '@/core/backend/failure';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useParam } from '@/core/navigation/use-param';
import { useFields } from '@/core/use-fields';
import { useConfirm, useToast } from '@/design-system';

import { BLANK_BROADCAST, draftProblem, requestOf } from './broadcast-draft';
import { adminBroadcastNotification } from './calls';

const SUCCESS_NOTE_MS = 5000;

/** The broadcast form. A link's `uid` addresses it to that account. */
export function useBroadcast() {
  const t = useT();
  const toast = useToast();
  const page = usePageError();
  const fields = useFields(BLANK_BROADCAST);

  const uid = useParam('uid')?.trim() ?? '';
  const [seenUid, setSeenUid] = useState('');
  if (uid !== seenUid) {
    setSeenUid(uid);
    if (uid) fields.set({ recipients: 'uids', uids: uid });
  }

  const [success, setSuccess] = useState<{ sent: number }>();
  useEffect(() => {
    if (!success) return;
    const timer = setTimeout(() => setSuccess(undefined), SUCCESS_NOTE_MS);
    return () => clearTimeout(timer);
  }, [success]);

  // The text is kept when no answer came, but may have reached everybody already.
  const [inDoubt, setInDoubt] = useState(false);

  async function broadcast() {
    const { sent, devices } = await adminBroadcastNotification(requestOf(fields.values));
    setSuccess({ sent });
    setInDoubt(false);
    fields.set({ title: '', body: '' });
    toast.success(
      dotted(
        `${sent} ${t('хэрэглэгчид мэдэгдэл илгээгдлээ', sent)}`,
        typeof devices === 'number' && `${devices} ${t('төхөөрөмж', devices)}`,
      ),
    );
  }

  const sending = useStaffAction(broadcast, {
    check: () => draftProblem(fields.values),
    failed: 'Илгээхэд алдаа гарлаа.',
    page,
    onNoAnswer: () => setInDoubt(true),
  });

  const { confirm, element: question } = useConfirm();
  async function send() {
    const title = t('Мэдэгдэл илгээх');
    const message = t(new NoAnswer().message);
    if (!inDoubt || (await confirm({ title, message }))) await sending.run();
  }

  return { ...fields, page, success, send, sending: sending.busy, question };
}

export type Broadcast = ReturnType<typeof useBroadcast>;

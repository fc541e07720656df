import { useEffect, useState } from 'react';

import { useAddition, useLastingStaffAction, usePageError } from '@/admin/kit';
import { useAuditLogs } from '@/admin/shared/use-audit-logs';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useParam } from '@/core/navigation/use-param';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';

import {
  BLANK_BROADCAST,
  draftProblem,
  isLoggedAs,
  requestOf,
  type BroadcastDraft,
} from './broadcast-draft';
import { adminBroadcastNotification, type BroadcastResult } from './calls';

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

  const { logs, ...read } = useAuditLogs();
  const send = useAddition({ list: { ...read, rows: logs }, idOf: ({ auditId }) => auditId });

  function showSent(draft: BroadcastDraft, { sent, devices }: BroadcastResult) {
    page.clear();
    setSuccess({ sent });
    // What has been typed since the press is the next message.
    fields.set(({ title, body }) => ({
      title: title === draft.title ? '' : title,
      body: body === draft.body ? '' : body,
    }));
    toast.success(
      dotted(
        `${sent} ${t('хэрэглэгчид мэдэгдэл илгээгдлээ', sent)}`,
        typeof devices === 'number' && `${devices} ${t('төхөөрөмж', devices)}`,
      ),
    );
  }

  function broadcast() {
    const draft = fields.values;
    return send({
      call: () => adminBroadcastNotification(requestOf(draft)),
      matches: (entry) => isLoggedAs(draft, entry),
      onAdded: (added) => showSent(draft, 'meta' in added ? { sent: added.meta.sent ?? 0 } : added),
    });
  }

  const sending = useLastingStaffAction('broadcast', broadcast, {
    check: () => draftProblem(fields.values),
    failed: 'Илгээхэд алдаа гарлаа.',
    page,
  });

  return { ...fields, page, success, sending };
}

export type Broadcast = ReturnType<typeof useBroadcast>;

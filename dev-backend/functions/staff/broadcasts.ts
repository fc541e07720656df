/*
 * Puts one notification in the inbox of each account in the chosen audience, and reports how many
 * accounts and devices that covers.
 */
import type * as calls from '@/admin/content/broadcasts/calls';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { notify, users } from '../../engine/users';
import { deviceCount } from '../push';
import { staffFunction } from './staff-function';

/** An id that names no account is passed over, and one named twice counts once. */
function recipientsOf(audience: calls.BroadcastRequest['audience']): string[] {
  // An audience is either a list under `uids` or a `type`, where 'all' takes in every account.
  const accounts = users.where(({ id, type }) =>
    'uids' in audience
      ? audience.uids.includes(id)
      : audience.type === 'all' || audience.type === type,
  );
  return accounts.map(({ id }) => id);
}

export const broadcastFunctions: Handlers<typeof calls> = {
  adminBroadcastNotification: staffFunction(({ audience, type, payload }, staff) => {
    const { title, body, category } = payload;
    // One of the two is enough, and the check comes before anyone is notified.
    if (!title && !body) refuse('invalid-argument', 'Гарчиг эсвэл агуулга бичнэ үү.');

    const uids = recipientsOf(audience);
    uids.forEach((uid) => notify(uid, type, payload));

    // Counts accounts, not devices. An audience that matches nobody still succeeds, with 0 sent.
    const sent = uids.length;
    staff.describe({
      meta: { title, category, sent, audience: 'uids' in audience ? 'uids' : audience.type },
    });
    return { sent, devices: deviceCount(uids) };
  }, 'notification.broadcast'),
};

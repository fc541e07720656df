import { doc, serverTimestamp, writeBatch } from 'firebase/firestore';

import { db } from '@/core/backend/firebase';
import { useLiveQuery } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';

import { notificationRecord } from './records';

const FEED_LENGTH = 30;

/** All marks land together or none does; a row whose mark failed simply stays unread. */
async function writeReadMarks(uid: string | undefined, notifIds: string[]) {
  if (!uid || notifIds.length === 0) return;
  try {
    const batch = writeBatch(db);
    for (const notifId of notifIds) {
      batch.update(doc(db, 'users', uid, 'notifications', notifId), { readAt: serverTimestamp() });
    }
    await batch.commit();
  } catch {
    // The next tap tries again.
  }
}

/** The signed-in account's newest notifications, and the marking of them as read. */
export function useNotifications() {
  const uid = useUid();
  const { rows: notifications, ...status } = useLiveQuery(
    notificationRecord,
    { from: ['users', uid, 'notifications'], orderBy: ['createdAt', 'desc'], limit: FEED_LENGTH },
    { keepOnError: true },
  );
  const unreadIds = notifications.filter(({ readAt }) => !readAt).map(({ notifId }) => notifId);

  async function markRead(notifId: string) {
    const isRead = notifications.some((row) => row.notifId === notifId && row.readAt);
    if (!isRead) await writeReadMarks(uid, [notifId]);
  }

  return {
    notifications,
    unreadCount: unreadIds.length,
    markRead,
    markAllRead: () => writeReadMarks(uid, unreadIds),
    ...status,
  };
}

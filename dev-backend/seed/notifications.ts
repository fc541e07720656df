/*
 * Gives several accounts a feed of past notifications. Entries state an age in hours, from which
 * feed works out both the creation time and whether the row counts as read. Names in the payloads
 * are taken from the seeded accounts, so they match those accounts' profiles.
 */
import type { NotificationType } from '@/core/push/notification-href';
import type { NotificationPayload } from '@/domain/notifications/records';

import { ago, dayFromToday } from '../engine/clock';
import { notify } from '../engine/users';
import { ACCOUNTS } from './accounts';

/** What is older than this has been read. */
const UNREAD_HOURS = 24;

/**
 * The age may be a fraction: 0.5 is half an hour ago.
 */
type Entry = [hoursAgo: number, type: NotificationType, payload?: Partial<NotificationPayload>];

/**
 * Shared by three feeds; at 80 hours old it is read in each of them.
 */
const HOLIDAY_HOURS: Entry = [
  80,
  'admin_broadcast',
  {
    title: 'Баярын өдрүүдийн цагийн хуваарь',
    body: 'Дахивар авах цэгүүд баярын өдрүүдэд 10:00–16:00 цагт ажиллана.',
  },
];

function feed({ uid }: { uid: string }, ...entries: Entry[]) {
  for (const [hours, type, payload] of entries) {
    const createdAt = ago({ hours });
    // A read row takes its own creation time as the time of reading. The test is strict, so an
    // entry exactly 24 hours old would stay unread; the pupil's at 20 is unread and the centre's
    // at 28 is read.
    notify(uid, type, payload, { createdAt, readAt: hours > UNREAD_HOURS ? createdAt : undefined });
  }
}

/** Feeds with unread and read rows over several days. Accounts not named here have none. */
export function seedNotifications(): void {
  const { household, org, center, pupil, kycRejected } = ACCOUNTS;
  const { centerName } = center.profile;

  feed(
    household,
    [0.5, 'order_claimed', { centerName }],
    [5, 'haul_order_paid'],
    [30, 'verification_completed'],
    HOLIDAY_HOURS,
    [220, 'payout_report_generated'],
  );
  feed(
    org,
    [1, 'order_scheduled', { plannedRouteDate: dayFromToday(1), vehicleLabel: 'Портер' }],
    [3, 'order_claimed', { centerName }],
    [50, 'order_credited'],
    HOLIDAY_HOURS,
    [900, 'kyc_approved'],
  );
  feed(
    center,
    [
      0.2,
      'order_available',
      { requesterName: org.profile.orgName, addressFormatted: org.profile.address?.formatted },
    ],
    [4, 'order_issue', { reason: 'late' }],
    [
      28,
      'order_feedback',
      { producerName: org.profile.orgName, score: 5, comment: 'Цагтаа ирсэн' },
    ],
    HOLIDAY_HOURS,
  );
  feed(pupil, [20, 'child_handin_recorded', { schoolName: pupil.profile.school }]);
  feed(kycRejected, [6, 'kyc_rejected', { reason: 'Гэрчилгээний зураг бүдэг байна.' }]);
}

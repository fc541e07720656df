import { lookup } from '@/core/lookup';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { notificationHref, type NotificationType } from '@/core/push/notification-href';
import type { AppNotification } from '@/domain/notifications/records';

import { GENERAL_ROWS, UNKNOWN_TYPE_ROW } from './rows/general';
import { MEMBERSHIP_ROWS } from './rows/membership';
import { ORDER_ROWS } from './rows/order';
import type { NotificationRow } from './rows/row';
import { SETTLEMENT_ROWS } from './rows/settlement';

/** How each type of notification reads in the feed. */
const NOTIFICATION_ROWS: Record<NotificationType, NotificationRow> = {
  ...GENERAL_ROWS,
  ...MEMBERSHIP_ROWS,
  ...ORDER_ROWS,
  ...SETTLEMENT_ROWS,
};

/**
 * How a notification shows to a viewer of this group. The texts are still to be translated; an
 * empty body means no second line, and a null `href` that a tap only marks the row read.
 */
export function notifMeta({ type, payload }: AppNotification, group: RoleGroup) {
  const row = lookup(NOTIFICATION_ROWS, type) ?? UNKNOWN_TYPE_ROW;
  return {
    icon: row.icon,
    tone: row.tone,
    title: row.ownTitle?.(payload) ?? row.title,
    body: row.ownBody?.(payload) ?? row.body ?? '',
    externalUrl: row.externalUrl?.(payload),
    href: notificationHref(type, payload, group),
  };
}

import type { NotificationType } from '@/core/push/notification-href';
import type { IconComponent } from '@/design-system/icons';
import type { NotificationPayload } from '@/domain/notifications/records';

type FromPayload = (payload: NotificationPayload) => string | undefined;

export interface NotificationRow {
  icon: IconComponent;
  tone: 'green' | 'blue' | 'amber' | 'red' | 'neutral';
  title: string;
  body?: string;
  /** What replaces `title` and `body`, where the payload has what it takes. */
  ownTitle?: FromPayload;
  ownBody?: FromPayload;
  /** A page to open before the route. */
  externalUrl?: FromPayload;
}

export const givenReason: FromPayload = ({ reason }) => reason;

/** The rows of some of the types. */
export type NotificationRows = Partial<Record<NotificationType, NotificationRow>>;

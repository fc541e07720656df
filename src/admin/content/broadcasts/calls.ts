import { serverFunction } from '@/core/backend/server-function';

export type BroadcastCategory = 'announcement' | 'update' | 'warning' | 'promotion';
export type BroadcastGroup = 'all' | 'regular' | 'org' | 'center';

export interface BroadcastRequest {
  audience: { type: BroadcastGroup } | { uids: string[] };
  type: 'admin_broadcast';
  /** At least one of the title and the body is present. */
  payload: { category: BroadcastCategory; title?: string; body?: string };
}

/** How many accounts and devices a broadcast reached. */
export interface BroadcastResult {
  sent: number;
  devices?: number;
}

/** Notifies at once. */
export const adminBroadcastNotification = serverFunction<BroadcastRequest, BroadcastResult>(
  'adminBroadcastNotification',
);

import { serverFunction } from '@/core/backend/server-function';

export type BroadcastCategory = 'announcement' | 'update' | 'warning' | 'promotion';
export type BroadcastGroup = 'all' | 'regular' | 'org' | 'center';

export interface BroadcastRequest {
  audience: { type: BroadcastGroup } | { uids: string[] };
  type: 'admin_broadcast';
  /** At least one of the title and the body is present. */
  payload: { category: BroadcastCategory; title?: string; body?: string };
}

/** Notifies at once, and returns how many accounts and devices it reached. */
export const adminBroadcastNotification = serverFunction<
  BroadcastRequest,
  { sent: number; devices?: number }
>('adminBroadcastNotification');

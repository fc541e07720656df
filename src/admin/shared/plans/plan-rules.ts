import { dottedDate } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import { daysUntil } from '@/domain/membership/active-plan';
import type { SubscriptionStatus } from '@/domain/membership/records';

import type { Plan } from './records';

/** A plan with this many days left, or fewer, is about to expire. */
export const EXPIRY_WARNING_DAYS = 7;

/** The `source` of a plan that staff gave. */
export const GRANTED_BY_STAFF = 'admin_grant';

const SUB_STATUS_LABEL: Record<SubscriptionStatus, string> = {
  active: 'Идэвхтэй',
  grace: 'Хөнгөлөлттэй',
  expired: 'Дууссан',
  cancelled: 'Хаагдсан',
  pending_payment: 'Төлбөр хүлээгдэж',
};

const SUB_STATUS_TONE: Record<SubscriptionStatus, PillTone> = {
  active: 'green',
  grace: 'amber',
  expired: 'red',
  cancelled: 'red',
  pending_payment: 'blue',
};

/** In Mongolian; the raw key for a status without a label. */
export const subStatusLabel = (status: string) => lookup(SUB_STATUS_LABEL, status) ?? status;

export function subTone(status: string, daysLeft: number | null): PillTone {
  if (status === 'active' && daysLeft !== null && daysLeft <= EXPIRY_WARNING_DAYS) {
    return daysLeft > 0 ? 'amber' : 'red';
  }
  return lookup(SUB_STATUS_TONE, status) ?? 'neutral';
}

export const isGranted = ({ source }: Plan) => source === GRANTED_BY_STAFF;

export const daysLeftOf = ({ expiresAt }: Plan, now: number) =>
  expiresAt ? daysUntil(expiresAt, now) : null;

/** "2026.03.07" */
export const fmtDate = (date: Date | undefined) => (date ? dottedDate(date) : '—');

function daysLeftLabel(daysLeft: number | null): string {
  if (daysLeft === null) return '—';
  if (daysLeft === 0) return 'Өнөөдөр дуусна';
  return daysLeft < 0 ? `${-daysLeft} хоногийн өмнө дууссан` : `${daysLeft} хоног үлдсэн`;
}

/** "2026.03.07 · 5 хоног үлдсэн" */
export const expiryLine = (t: Translate, { expiresAt }: Plan, daysLeft: number | null) =>
  dotted(fmtDate(expiresAt), t(daysLeftLabel(daysLeft)));

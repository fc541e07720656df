import { DAY_MS, dayKey, parseDayKey } from '@/core/format/calendar';
import type { SubscriptionPlan } from '@/domain/platform/plans';

import type { PlanChange } from './calls';
import type { Plan } from './records';

export type PlanMode = 'grant' | 'expiry' | 'cancel';

export interface PlanForm {
  plan: SubscriptionPlan;
  date: string;
  reason: string;
}

/** Each action's name, in Mongolian, and the plans that it can be applied to. */
export const PLAN_MODES: Record<PlanMode, { label: string; fits: (sub: Plan | null) => boolean }> =
  {
    grant: { label: 'Багц олгох', fits: () => true },
    expiry: { label: 'Дуусах огноо', fits: (sub) => sub !== null },
    cancel: { label: 'Багц хаах', fits: (sub) => sub !== null && sub.status !== 'cancelled' },
  };

/** The last second of a typed "2026-12-31", in local time; null for what is no real day. */
export function parseDateInput(text: string): number | null {
  const typed = text.trim();
  const day = parseDayKey(typed);
  // A day that does not exist rolls over into another.
  return day && dayKey(day) === typed ? day.setHours(23, 59, 59) : null;
}

/** The plan's last day, or today once that has passed. */
export const initialDate = (sub: Plan | null, now = Date.now()) =>
  dayKey(Math.max(sub?.expiresAt?.getTime() ?? 0, now));

/** So many days after the typed day, or after today when the text is no day. */
export const laterDate = (text: string, days: number, now = Date.now()) =>
  dayKey((parseDateInput(text) ?? now) + days * DAY_MS);

/** What the form asks of the server. Throws for a date that cannot be read. */
export function toPlanChange(mode: PlanMode, { plan, date }: PlanForm): PlanChange {
  if (mode === 'grant') return { action: 'grant', plan };
  if (mode === 'cancel') return { action: 'cancel' };

  const expiresAtMs = parseDateInput(date);
  if (expiresAtMs === null) throw new Error('Огноо буруу байна. ЖЖЖЖ-СС-ӨӨ хэлбэрээр бичнэ үү.');
  return { action: 'setExpiry', expiresAtMs };
}

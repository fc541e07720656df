// The pieces that a notification's body is put together from. Each is absent when its field is.
import { dottedDate } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { lookup } from '@/core/lookup';
import { SUBSCRIPTION_PLAN_LABELS } from '@/domain/platform/plans';

export type Phrase = string | undefined;

/** The phrases that are present, in a row; absent when none is. */
export const joined = (...phrases: Phrase[]): Phrase => dotted(...phrases) || undefined;

/** A phrase with words after it. */
export const followedBy = (phrase: Phrase, words: string): Phrase =>
  phrase ? phrase + words : undefined;

export const money = (amount: number | undefined): Phrase =>
  amount === undefined ? undefined : fmtMnt(amount);

/** "2025.01.31" */
export function day(epochMs: number | undefined): Phrase {
  const date = new Date(epochMs ?? 0);
  return date.getTime() > 0 ? dottedDate(date) : undefined;
}

/** "3 сар багц" */
export const planName = (plan: string | undefined): Phrase =>
  followedBy(lookup(SUBSCRIPTION_PLAN_LABELS, plan) ?? plan, ' багц');

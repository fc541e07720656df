import { newestFirst } from '@/core/format/calendar';
import type { Translate } from '@/core/language/translate';
import type { RateCard } from '@/domain/materials/records';

export const isCurrent = (card: RateCard) => !card.effectiveTo;

const lastStartedFirst = newestFirst((card: RateCard) => card.effectiveFrom);

export const currentThenNewest = (a: RateCard, b: RateCard) =>
  Number(isCurrent(b)) - Number(isCurrent(a)) || lastStartedFirst(a, b);

/** Who set a price: the system, or the start of a staff account's id. */
export function setterName(card: RateCard | undefined, t: Translate): string {
  if (!card?.setByUid) return '—';
  return card.setByUid === 'system' ? t('Систем') : card.setByUid.slice(0, 8);
}

const day = (date: Date | undefined) =>
  date ? `${date.getFullYear()}.${date.getMonth() + 1}.${date.getDate()}` : '—';

/** "2026.3.5 → одоо" */
export function periodText(card: RateCard, t: Translate): string {
  return `${day(card.effectiveFrom)} → ${isCurrent(card) ? t('одоо') : day(card.effectiveTo)}`;
}

import { currentLang, type AppLanguage } from '@/core/language/translate';
import { lookup } from '@/core/lookup';

import { groupDigits } from './numbers';

const UNIT_LABELS: Record<string, Record<AppLanguage, string>> = {
  kg: { mn: 'кг', en: 'kg' },
  piece: { mn: 'ширхэг', en: 'pcs' },
  m3: { mn: 'м³', en: 'm³' },
  tn: { mn: 'тн', en: 't' },
};

/** A unit's label in the active language; an unknown unit shows as it is. */
export function formatUnit(unit: string): string {
  return lookup(UNIT_LABELS, unit)?.[currentLang()] ?? unit;
}

/** "1,200₮/кг", with a dash in place of a missing price. */
export function formatPricePerUnit(price: number | null | undefined, unit: string): string {
  return `${typeof price === 'number' ? groupDigits(price) : '—'}₮/${formatUnit(unit)}`;
}

/** The same for a material at one of its rates. */
export function formatRate(material: { unit: string }, rate: { pricePerUnitMnt: number }): string {
  return formatPricePerUnit(rate.pricePerUnitMnt, material.unit);
}

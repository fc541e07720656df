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

/** "1,200₮/кг" */
export function formatRate(material: { unit: string }, rate: { pricePerUnitMnt: number }): string {
  return `${groupDigits(rate.pricePerUnitMnt)}₮/${formatUnit(material.unit)}`;
}

import { formatUnit } from '@/core/format/units';
import { groupBy } from '@/core/grouping';
import { effectiveIconId, type IconSubject } from '@/design-system/material-icons/icon-choice';

import type { PricedMaterial } from './records';

export interface MaterialDraft {
  name: string;
  unit: string;
  category: string;
  icon: string;
}

export const BLANK_MATERIAL: MaterialDraft = { name: '', unit: 'kg', category: '', icon: '' };

export const UNITS = [
  { value: 'kg', label: 'Килограмм (кг)' },
  { value: 'piece', label: 'Ширхэг' },
  { value: 'm3', label: 'Куб метр (м³)' },
  { value: 'tn', label: 'Тонн (тн)' },
];

export const idOf = ({ matId }: PricedMaterial) => matId;

export function draftOf({ name, unit, category = '', icon = '' }: PricedMaterial): MaterialDraft {
  return { name, unit, category, icon };
}

export const searchTexts = ({ name, unit, category, rate }: PricedMaterial) => [
  name,
  formatUnit(unit),
  category,
  rate?.pricePerUnitMnt,
];

/** One line for each icon that several materials show, chosen or inferred. */
export function sharedIconLines(materials: readonly IconSubject[]): string[] {
  return [...groupBy(materials, effectiveIconId)]
    .filter(([, sharing]) => sharing.length > 1)
    .map(([icon, sharing]) => `${icon}  ${sharing.map(({ name }) => name).join(' · ')}`);
}

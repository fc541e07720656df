import { lookup } from '@/core/lookup';

import { SOUMS_BY_AIMAG } from './soums';

/** The capital stands beside the aimags, but is divided into districts and khoroos. */
export const CAPITAL = { key: 'UB', name: 'Улаанбаатар' } as const;

/** The capital, then the aimags in alphabetical order. Pickers hold keys; addresses store names. */
export const AIMAGS = [
  CAPITAL,
  { key: 'ARH', name: 'Архангай' },
  { key: 'BON', name: 'Баян-Өлгий' },
  { key: 'BHO', name: 'Баянхонгор' },
  { key: 'BUL', name: 'Булган' },
  { key: 'GOA', name: 'Говь-Алтай' },
  { key: 'GSU', name: 'Говьсүмбэр' },
  { key: 'DAR', name: 'Дархан-Уул' },
  { key: 'DOG', name: 'Дорноговь' },
  { key: 'DOD', name: 'Дорнод' },
  { key: 'DUG', name: 'Дундговь' },
  { key: 'ZAV', name: 'Завхан' },
  { key: 'ORH', name: 'Орхон' },
  { key: 'OVO', name: 'Өвөрхангай' },
  { key: 'OMN', name: 'Өмнөговь' },
  { key: 'SUH', name: 'Сүхбаатар' },
  { key: 'SEL', name: 'Сэлэнгэ' },
  { key: 'TUV', name: 'Төв' },
  { key: 'UVS', name: 'Увс' },
  { key: 'HOV', name: 'Ховд' },
  { key: 'HOV_S', name: 'Хөвсгөл' },
  { key: 'HEN', name: 'Хэнтий' },
] as const;

/** The capital's districts. Their order decides which one an ambiguous address text names. */
export const UB_DISTRICTS = [
  { key: 'SBD', name: 'Сүхбаатар', short: 'СБД' },
  { key: 'BZD', name: 'Баянзүрх', short: 'БЗД' },
  { key: 'CHD', name: 'Чингэлтэй', short: 'ЧД' },
  { key: 'HUD', name: 'Хан-Уул', short: 'ХУД' },
  { key: 'SHD', name: 'Сонгинохайрхан', short: 'СХД' },
  { key: 'BGD', name: 'Баянгол', short: 'БГД' },
  { key: 'NLH', name: 'Налайх', short: 'НЛХ' },
  { key: 'BNR', name: 'Багануур', short: 'БНР' },
  { key: 'BHR', name: 'Багахангай', short: 'БХР' },
] as const;

export type DistrictKey = (typeof UB_DISTRICTS)[number]['key'];

export const KHOROO_COUNT: Readonly<Record<DistrictKey, number>> = {
  SBD: 20,
  BZD: 43,
  CHD: 24,
  HUD: 25,
  SHD: 43,
  BGD: 34,
  NLH: 8,
  BNR: 5,
  BHR: 2,
};

/** The last choice of every soum list. */
export const SOUM_OTHER = 'Бусад';

/** Stands in for the position when neither the device nor a saved address gives one. */
export const UB_DEFAULT_LOCATION = { lat: 47.9187, lng: 106.9176 } as const;

type Key = string | null | undefined;

const findDistrict = (key: Key) => UB_DISTRICTS.find((district) => district.key === key);

export const isDistrictKey = (key: Key): key is DistrictKey => findDistrict(key) !== undefined;

/** The district's name; empty for an unknown key. */
export const districtName = (key: Key): string => findDistrict(key)?.name ?? '';

/** The district's abbreviation; empty for an unknown key. */
export const districtShort = (key: Key): string => findDistrict(key)?.short ?? '';

/** The aimag's soums followed by "other". */
export function soumsFor(aimagKey: Key): string[] {
  return [...(lookup(SOUMS_BY_AIMAG, aimagKey ?? '') ?? []), SOUM_OTHER];
}

/** The district's khoroo numbers, from 1 up. */
export function khoroosFor(districtKey: Key): number[] {
  const length = isDistrictKey(districtKey) ? KHOROO_COUNT[districtKey] : 0;
  return Array.from({ length }, (_, index) => index + 1);
}

/** The first district, in table order, that a free-text address names. */
export function deriveDistrictKey(text: string | null | undefined): DistrictKey | null {
  const spaced = (text ?? '').replace(/\s+/g, ' ');
  const named = UB_DISTRICTS.find(
    ({ name }) => spaced.includes(name) || spaced.includes(name.replace('-', ' ')),
  );
  return named?.key ?? null;
}

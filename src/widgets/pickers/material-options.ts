import { groupDigits } from '@/core/format/numbers';
import { matchesText } from '@/core/format/search';
import { formatPricePerUnit } from '@/core/format/units';
import { groupBy } from '@/core/grouping';
import type { Translate } from '@/core/language/translate';
import type { Material, RateCard } from '@/domain/materials/records';

const SIZES_PREVIEWED = 3;

interface MaterialOption {
  material: Material;
  /** The position among all matches, which tints the tile. */
  index: number;
}

/** The materials that match the query, under their categories in order of first appearance. */
export function groupMaterials(catalog: readonly Material[], query: string, t: Translate) {
  const found = catalog
    .filter(({ name, category }) => matchesText(query, name, category))
    .map((material, index): MaterialOption => ({ material, index }));
  const groups = groupBy(found, ({ material }) => material.category?.trim() || t('Бусад'));
  return [...groups].map(([title, options]) => ({ title, options }));
}

/** "1,200₮/кг · 3 хэмжээ" */
export function priceLine(material: Material, rate: RateCard | undefined, t: Translate): string {
  const price = formatPricePerUnit(rate?.pricePerUnitMnt, material.unit);
  const sizes = material.sizeVariants.length;
  return sizes > 0 ? `${price} · ${sizes} ${t('хэмжээ')}` : price;
}

/** "Жижиг ₮500 · Том ₮1,200" */
export function sizesLine(sizes: readonly { label: string; priceMnt?: number }[]): string {
  return sizes
    .map(
      ({ label, priceMnt }) => `${label} ₮${priceMnt === undefined ? '—' : groupDigits(priceMnt)}`,
    )
    .join(' · ');
}

/** The line of the first few sizes. */
export function sizesPreview({ sizeVariants }: Material): string {
  return sizesLine(sizeVariants.slice(0, SIZES_PREVIEWED));
}

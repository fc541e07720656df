import { leadingNumber } from '@/core/format/decimal';
import { fmtMntAfter } from '@/core/format/numbers';
import { formatPricePerUnit } from '@/core/format/units';
import type { Translate } from '@/core/language/translate';
import type { Rates } from '@/domain/materials/records';
import type { NewSellRequest } from '@/domain/orders/calls';

/** One material of the sell form. */
export interface SellRow {
  key: number;
  /** Empty until a material is chosen. */
  materialId: string;
  unit: string;
  /** As typed. */
  qty: string;
  /** The stored photo's public URL, and its local URI. */
  photoPath?: string;
  photoPreview?: string;
  /** The local URI of a photo being uploaded. The stored photo stays until that upload succeeds. */
  uploading?: string;
}

export const emptyRow = (key: number): SellRow => ({ key, materialId: '', unit: 'kg', qty: '' });

/** The material's current rate, or 0 when it has none above zero. */
const rateOf = ({ materialId }: SellRow, rates: Rates) =>
  Math.max(0, rates[materialId]?.pricePerUnitMnt ?? 0);

/** "Жишиг ханш: 1,200₮/кг" */
export function buyHintLabel(row: SellRow, rates: Rates, t: Translate): string {
  const pricePerUnitMnt = rateOf(row, rates);
  return pricePerUnitMnt > 0
    ? `${t('Жишиг ханш')}: ${formatPricePerUnit(pricePerUnitMnt, row.unit)}`
    : t('Ханш хараахан заагаагүй материал');
}

/** The row's worth at the current rate, "14,400₮", or a dash. */
export function rowTotal(row: SellRow, rates: Rates): string {
  const total = rateOf(row, rates) * leadingNumber(row.qty);
  return total > 0 ? fmtMntAfter(total) : '—';
}

/** The complete rows as they are sent; null while there is none, or a photo is still going up. */
export function materialsToSell(
  rows: readonly SellRow[],
  rates: Rates,
): NewSellRequest['materials'] | null {
  const materials = rows
    .map((row) => ({
      materialId: row.materialId,
      estimatedQty: leadingNumber(row.qty),
      unit: row.unit,
      askingPriceMnt: rateOf(row, rates),
      photoPath: row.photoPath,
    }))
    .filter(({ materialId, estimatedQty }) => materialId && estimatedQty > 0);
  return materials.length === 0 || rows.some((row) => row.uploading) ? null : materials;
}

import { leadingNumber } from '@/core/format/decimal';
import { sumBy } from '@/core/format/numbers';
import type { Material } from '@/domain/materials/records';
import {
  effectiveCenterPriceMnt,
  platformPriceMnt,
  type CenterPrices,
} from '@/domain/orders/prices';
import type { OrderMaterial } from '@/domain/orders/records';
import type { SettlementIntake } from '@/domain/settlement/calls';
import type { Settlement } from '@/domain/settlement/records';

import type { EvidencePhotoState } from './evidence-tile';

/** What has been entered for one material. It outlives the line's being unselected. */
export interface LineEntry {
  on: boolean;
  /** Exactly as typed. */
  qty: string;
  variant?: string;
  photo: EvidencePhotoState;
}

/** One row of the intake. `index` is the material's place in the catalogue, which tints its icon. */
export interface IntakeLine extends LineEntry {
  material: Material;
  index: number;
}

export const BLANK_ENTRY: LineEntry = { on: false, qty: '', photo: {} };

/**
 * The producer's estimates as entries, by material id: rows of one material add up. The size is left
 * for the buying point to judge.
 */
export function estimatedEntries(
  rows: readonly Pick<OrderMaterial, 'materialId' | 'estimatedQty'>[],
): Map<string, LineEntry> {
  return new Map(
    rows.map(({ materialId }) => {
      const same = rows.filter((row) => row.materialId === materialId);
      // Floating point makes 0.30000000000000004 of 0.1 and 0.2.
      const total = Number(sumBy(same, (row) => row.estimatedQty).toPrecision(12));
      return [materialId, { on: true, qty: total ? String(total) : '', photo: {} }];
    }),
  );
}

/** What was weighed for a settlement, as entries by material id, each with its photo. */
export function weighedEntries({
  items,
  evidencePhotos,
}: Pick<Settlement, 'items' | 'evidencePhotos'>): Map<string, LineEntry> {
  return new Map(
    items.map(({ materialId, quantity, variantLabel }, index) => [
      materialId,
      {
        on: true,
        qty: String(quantity),
        variant: variantLabel,
        photo: { path: evidencePhotos[index] },
      },
    ]),
  );
}

/** For the screen only: the server prices the lines. The platform's size prices play no part. */
export function estimateMnt(
  lines: readonly IntakeLine[],
  { ownPrices, rates }: Pick<CenterPrices, 'ownPrices' | 'rates'>,
): number {
  return sumBy(
    lines,
    ({ material: { matId }, qty, variant }) =>
      leadingNumber(qty) *
      effectiveCenterPriceMnt(matId, ownPrices, platformPriceMnt(rates, matId), variant),
  );
}

/** What the server is sent; null until there are lines, each with a quantity and an uploaded photo. */
export function toIntake(lines: readonly IntakeLine[]): SettlementIntake | null {
  const intake: SettlementIntake = { items: [], evidencePhotoUrls: [] };
  for (const { material, qty, variant, photo } of lines) {
    const quantity = leadingNumber(qty);
    if (quantity <= 0 || !photo.path) return null;
    intake.items.push({ materialId: material.matId, quantity, variantLabel: variant });
    intake.evidencePhotoUrls.push(photo.path);
  }
  return lines.length > 0 ? intake : null;
}

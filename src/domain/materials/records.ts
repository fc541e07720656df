import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { compareMn } from '@/core/format/collator';

const sizeVariantSchema = v.object({
  label: v.string(),
  // Without its price a size is left out, so that its material's rate applies and not ₮0.
  priceMnt: v.pipe(v.number(), v.finite()),
  icon: field.maybeText(),
});
export type SizeVariant = v.InferOutput<typeof sizeVariantSchema>;

/** All of a material but its sizes, which staff read more leniently than members. */
export const MATERIAL_FIELDS = {
  matId: field.text(),
  name: field.text(),
  /** "kg", "piece", "m3" or "tn"; any other is shown as it is. */
  unit: field.text('kg'),
  category: field.maybeText(),
  icon: field.maybeText(),
  /** An inactive material is no longer offered, but past orders still name it. */
  active: field.flag(true),
};

export const materialRecord = record('matId', {
  ...MATERIAL_FIELDS,
  sizeVariants: field.list(sizeVariantSchema),
});
export type Material = RecordOf<typeof materialRecord>;

/** The materials on offer, in the order of the Mongolian alphabet. */
export function activeByName<Row extends Pick<Material, 'active' | 'name'>>(
  materials: readonly Row[],
): Row[] {
  return materials.filter(({ active }) => active).sort((a, b) => compareMn(a.name, b.name));
}

/** What a picker lists. A withdrawn material stays while it is chosen, so that it can be taken off. */
export function choosable(materials: readonly Material[], isChosen: (matId: string) => boolean) {
  return materials.filter(({ active, matId }) => active || isChosen(matId));
}

export const rateCardRecord = record('rateId', {
  rateId: field.text(),
  materialId: field.text(),
  pricePerUnitMnt: field.number(),
  effectiveFrom: field.maybeDate(),
  /** When the card was replaced; the current one has none. */
  effectiveTo: field.maybeDate(),
  /** A staff account, or "system". */
  setByUid: field.maybeText(),
});
export type RateCard = RecordOf<typeof rateCardRecord>;

/** The current rate card of each material, by material id. */
export type Rates = Readonly<Record<string, RateCard>>;

/** The catalogue of materials with the platform's current prices. */
export interface RateBook {
  materials: readonly Material[];
  rates: Rates;
}

/** Of two current cards for one material the later wins. Stored ids cannot hit inherited keys. */
export function ratesByMaterial(cards: readonly RateCard[]): Rates {
  const rates: Record<string, RateCard> = Object.create(null);
  for (const card of cards) rates[card.materialId] = card;
  return rates;
}

import type { BuyListEntry } from '@/core/identity/account';
import type { Material } from '@/domain/materials/records';

/** What has been typed for one material. Unticking it keeps the texts. */
export interface BuyListChoice {
  on: boolean;
  price: string;
  /** By size label. */
  variants: ReadonlyMap<string, string>;
}

/** By material id. */
export type BuyListSelection = ReadonlyMap<string, BuyListChoice>;

const UNTOUCHED: BuyListChoice = { on: false, price: '', variants: new Map() };

const priceText = (price: number | undefined) => String(price ?? '');
const wholePrice = (text: string) => Math.round(Number(text));

export const choiceOf = (selection: BuyListSelection, materialId: string): BuyListChoice =>
  selection.get(materialId) ?? UNTOUCHED;

/** Converts a stored buy list into the form's selection. */
export function buyListSelection(buyList: readonly BuyListEntry[] = []): BuyListSelection {
  return new Map(
    buyList.map(({ materialId, pricePerUnitMnt, variants = [] }) => [
      materialId,
      {
        on: true,
        price: priceText(pricePerUnitMnt),
        variants: new Map(variants.map((size) => [size.label, priceText(size.pricePerUnitMnt)])),
      },
    ]),
  );
}

/** Whether every ticked material of the catalogue has a price. */
export function isFullyPriced(
  selection: BuyListSelection,
  catalogue: readonly Material[],
): boolean {
  return catalogue.every(({ matId }) => {
    const { on, price } = choiceOf(selection, matId);
    return !on || (price !== '' && Number(price) >= 0);
  });
}

/** The list to store, in the catalogue's order, without materials and sizes no longer in it. */
export function buyListOf(
  selection: BuyListSelection,
  catalogue: readonly Material[],
): BuyListEntry[] {
  return catalogue.flatMap(({ matId, sizeVariants }) => {
    const choice = choiceOf(selection, matId);
    if (!choice.on) return [];
    const variants = sizeVariants.flatMap(({ label }) => {
      const text = choice.variants.get(label);
      return text ? { label, pricePerUnitMnt: wholePrice(text) } : [];
    });
    return {
      materialId: matId,
      pricePerUnitMnt: wholePrice(choice.price),
      ...(variants.length > 0 && { variants }),
    };
  });
}

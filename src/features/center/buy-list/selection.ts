import type { BuyListEntry } from '@/core/identity/account';
import type { Material } from '@/domain/materials/records';

/** What has been typed for one material, whose id it has. Unticking it keeps the texts. */
export interface BuyListChoice {
  id: string;
  on: boolean;
  price: string;
  /** A size's id is its label. */
  sizes: readonly { id: string; price: string }[];
}

type Choices = readonly BuyListChoice[];

const priceText = (price: number | undefined) => String(price ?? '');
const wholePrice = (text: string) => Math.round(Number(text));

export const choiceOf = (choices: Choices, id: string): BuyListChoice =>
  choices.find((choice) => choice.id === id) ?? { id, on: false, price: '', sizes: [] };

/** The rows with this one in place of that with its id. Their order does not matter. */
export const withRow = <Row extends { id: string }>(rows: readonly Row[], row: Row) => [
  ...rows.filter(({ id }) => id !== row.id),
  row,
];

/** Converts a stored buy list into the form's choices. */
export function choicesOf(buyList: readonly BuyListEntry[] = []): Choices {
  return buyList.map(({ materialId, pricePerUnitMnt, variants = [] }) => ({
    id: materialId,
    on: true,
    price: priceText(pricePerUnitMnt),
    sizes: variants.map((size) => ({ id: size.label, price: priceText(size.pricePerUnitMnt) })),
  }));
}

/** Whether every ticked material of the catalogue has a price. */
export function isFullyPriced(choices: Choices, catalogue: readonly Material[]): boolean {
  return catalogue.every(({ matId }) => {
    const { on, price } = choiceOf(choices, matId);
    return !on || (price !== '' && Number(price) >= 0);
  });
}

/** The list to store, in the catalogue's order, without materials and sizes no longer in it. */
export function buyListOf(choices: Choices, catalogue: readonly Material[]): BuyListEntry[] {
  return catalogue.flatMap(({ matId, sizeVariants }) => {
    const { on, price, sizes } = choiceOf(choices, matId);
    if (!on) return [];
    const variants = sizeVariants.flatMap(({ label }) => {
      const text = sizes.find(({ id }) => id === label)?.price;
      return text ? { label, pricePerUnitMnt: wholePrice(text) } : [];
    });
    return {
      materialId: matId,
      pricePerUnitMnt: wholePrice(price),
      ...(variants.length > 0 && { variants }),
    };
  });
}

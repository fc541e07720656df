/*
 * Fills the materials collection and gives each material a current rate card. Static tables supply
 * names, sizes and icons, joined by material id, and an effectiveTo of null marks the card in
 * force. Other seeds, such as the one for buying points, look prices up through these cards.
 */
import type { SizeVariant } from '@/domain/materials/records';

import { ago } from '../engine/clock';
import { materials, rateCards } from '../functions/materials';

type Row = [id: string, name: string, category: string, unit: string, priceMnt: number];

const CATALOGUE: Row[] = [
  ['plastic', 'Хуванцар сав', 'Хуванцар', 'kg', 600],
  ['film', 'Гялгар уут', 'Хуванцар', 'kg', 350],
  ['glass', 'Шил', 'Шил', 'kg', 100],
  ['paper', 'Цаас', 'Цаас', 'kg', 200],
  ['cardboard', 'Картон хайрцаг', 'Цаас', 'kg', 250],
  ['metal', 'Төмөр', 'Металл', 'kg', 450],
  ['aluminum', 'Хөнгөн цагаан лааз', 'Металл', 'kg', 2500],
  ['copper', 'Зэс', 'Металл', 'kg', 18000],
  ['tyre', 'Дугуй', 'Резин', 'piece', 1500],
  ['battery', 'Аккумулятор', 'Аюултай хог', 'piece', 20000],
  ['wood', 'Мод', 'Барилга', 'm3', 15000],
  ['rubble', 'Барилгын хаягдал', 'Барилга', 'tn', 8000],
  ['textile', 'Даавуу', 'Даавуу', 'kg', 150],
];

/**
 * These prices stand beside the one in CATALOGUE and are not derived from it: 'battery' has a card
 * at 20,000 and sizes at 12,000 and 35,000.
 */
const SIZES: Record<string, SizeVariant[]> = {
  tyre: [
    { label: 'Суудлын машин', priceMnt: 1500, icon: 'Car' },
    { label: 'Жийп', priceMnt: 2500 },
    { label: 'Ачааны машин', priceMnt: 6000, icon: 'Truck' },
  ],
  battery: [
    { label: 'Жижиг', priceMnt: 12000 },
    { label: 'Том', priceMnt: 35000 },
  ],
};

/** Staff choose an icon where the name suggests a poor one. */
const ICONS: Record<string, string> = {
  plastic: 'Milk',
  tyre: 'CircleDot',
  battery: 'BatteryCharging',
  rubble: 'BrickWall',
};

const RETIRED = ['textile'];

export function seedMaterials(): void {
  // Taken once, so that the replaced plastic card ends at the very moment the current one begins.
  const effectiveFrom = ago({ days: 12 });
  for (const [materialId, name, category, unit, pricePerUnitMnt] of CATALOGUE) {
    // A retired material is stored as inactive but still gets its card below. One without sizes
    // gets an empty list, so code that maps over sizeVariants needs no check.
    materials.set(materialId, {
      name,
      category,
      unit,
      icon: ICONS[materialId],
      active: !RETIRED.includes(materialId),
      sizeVariants: SIZES[materialId] ?? [],
    });
    rateCards.set(`${materialId}-1`, {
      materialId,
      pricePerUnitMnt,
      effectiveFrom,
      effectiveTo: null,
      setByUid: 'system',
    });
  }
  // A replaced card, which no screen may price by.
  rateCards.set('plastic-replaced', {
    materialId: 'plastic',
    pricePerUnitMnt: 520,
    effectiveFrom: ago({ days: 90 }),
    effectiveTo: effectiveFrom,
    setByUid: 'system',
  });
}

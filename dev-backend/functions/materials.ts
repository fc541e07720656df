import type { Material, RateCard } from '@/domain/materials/records';

import { collection, type Stored } from '../engine/collection';

export const materials = collection<Stored<Material, 'matId'>>('materials');

/** A material's current card is the one whose `effectiveTo` is null. */
export const rateCards = collection<
  Stored<RateCard, 'rateId' | 'effectiveTo'> & { effectiveTo: Date | null }
>('rateCards');

/*
 * Looks up the rates now in force and validates the lines of orders and settlements against the
 * stored materials.
 */
import { ratesByMaterial } from '@/domain/materials/records';

import { refuse } from '../../engine/refusal';
import { materials, rateCards } from '../materials';

export function currentRates() {
  const cards = rateCards.where({ effectiveTo: null });
  return ratesByMaterial(
    cards.map((card) => ({ ...card, rateId: card.id, effectiveTo: undefined })),
  );
}

/** Validates a line of an order or a settlement, and returns its material. */
export function requireLine(materialId: string, quantity: number) {
  if (!isPositive(quantity)) refuse('invalid-argument', 'Хэмжээ 0-ээс их байх ёстой.');
  return materials.require(materialId, 'Материал олдсонгүй.');
}

/**
 * NaN and Infinity fail as well as zero and negative amounts; a bare comparison with 0 would let
 * Infinity through.
 */
export const isPositive = (amount: number) => Number.isFinite(amount) && amount > 0;

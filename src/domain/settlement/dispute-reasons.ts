/** Why a producer may dispute a settlement, in display order. */
export const DISPUTE_REASONS = [
  'quantity_mismatch',
  'quality_mismatch',
  'no_show',
  'payment_issue',
  'fraud',
  'other',
] as const;

export type DisputeReason = (typeof DISPUTE_REASONS)[number];

export const DISPUTE_REASON_LABEL: Readonly<Record<DisputeReason, string>> = {
  quantity_mismatch: 'Хэмжээ зөрсөн',
  quality_mismatch: 'Чанар зөрсөн',
  no_show: 'Ирээгүй',
  payment_issue: 'Төлбөрийн асуудал',
  fraud: 'Залилан',
  other: 'Бусад',
};

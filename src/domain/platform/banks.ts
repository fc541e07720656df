import { lookup } from '@/core/lookup';

/** The banks offered for payout accounts. A bank account stores the id in `bankName`. */
export const BANK_OPTIONS = [
  { id: 'khan', label: 'Хаан банк' },
  { id: 'tdb', label: 'Худалдаа хөгжлийн банк (TDB)' },
  { id: 'golomt', label: 'Голомт банк' },
  { id: 'state', label: 'Төрийн банк' },
  { id: 'xacbank', label: 'ХасБанк' },
  { id: 'capitron', label: 'Капитрон банк' },
  { id: 'bogd', label: 'Богд банк' },
  { id: 'transbank', label: 'Тээвэр хөгжлийн банк (Transbank)' },
  { id: 'arig', label: 'Ариг банк' },
  { id: 'mbank', label: 'М банк' },
  { id: 'chinggis', label: 'Чингис хаан банк' },
  { id: 'nibank', label: 'Үндэсний хөрөнгө оруулалтын банк (NIBank)' },
] as const;

export const BANK_LABELS: Readonly<Record<string, string>> = Object.fromEntries(
  BANK_OPTIONS.map(({ id, label }) => [id, label]),
);

/** The shown name of a stored `bankName`; a value that is no known id is shown as it is. */
export function bankLabel(bankName: string): string {
  return lookup(BANK_LABELS, bankName) ?? bankName;
}

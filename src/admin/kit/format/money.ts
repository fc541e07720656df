import { fmtMnt } from '@/core/format/numbers';

/** "₮ 1.3сая", "₮ 13мянга" or "₮ 999", in both languages. */
export function fmtMntCompact(amount: number): string {
  if (amount >= 1_000_000) return `₮ ${(amount / 1_000_000).toFixed(1)}сая`;
  return amount >= 1_000 ? `₮ ${Math.round(amount / 1_000)}мянга` : fmtMnt(amount);
}

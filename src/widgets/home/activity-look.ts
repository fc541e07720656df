import { fmtMnt } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { TONES } from '@/design-system/theme/accents';
import { TOKENS } from '@/design-system/theme/tokens';
import { counterpartLabel, type HistoryRow } from '@/domain/settlement/history';
import { hasSettlementStatus, settlementStatusLook } from '@/domain/settlement/status';

interface ActivityLook {
  amount: string;
  amountColor: string;
  /** What follows the amount. */
  remark?: { text: string; color: string; weight: '400' | '500' };
}

type Activity = Pick<HistoryRow, 'status' | 'direction' | 'totalMnt' | 'counterpartName'>;

/** The second line of an activity row. Only money that has really arrived is green and signed. */
export function activityLook(row: Activity, t: Translate): ActivityLook {
  const amount = fmtMnt(row.totalMnt);

  if (!hasSettlementStatus(row, 'completed', 'auto_credited')) {
    const status = settlementStatusLook(row.status);
    return {
      amount,
      amountColor: TOKENS.inkMuted,
      remark: status && { text: t(status.label), color: TONES[status.tone].fg, weight: '500' },
    };
  }
  if (row.direction === 'received') return { amount: `+ ${amount}`, amountColor: TOKENS.green };

  const name = counterpartLabel(row.counterpartName, t);
  return {
    amount,
    amountColor: TOKENS.ink,
    remark: name ? { text: name, color: TOKENS.inkMuted, weight: '400' } : undefined,
  };
}

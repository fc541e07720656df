import { pad2 } from '@/core/format/calendar';
import { hasSettlementStatus, settlementStatusLook } from '@/domain/settlement/status';

interface QrState {
  /** The untranslated text over a code that can no longer be scanned. */
  cover?: string;
  /** The settlement can only continue with a new code. */
  needsRestart: boolean;
}

/** The state of a settlement's code. One that has been scanned does not expire. */
export function qrState(settlement: { status: string }, secondsLeft: number): QrState {
  if (hasSettlementStatus(settlement, 'disputed')) {
    return { cover: 'Маргаан гарсан', needsRestart: true };
  }
  const ranOut = hasSettlementStatus(settlement, 'pending') && secondsLeft === 0;
  if (ranOut || hasSettlementStatus(settlement, 'expired', 'payment_failed')) {
    return { cover: 'Код хүчингүй болсон', needsRestart: true };
  }
  const closed = hasSettlementStatus(
    settlement,
    'auto_credited',
    'cancelled_by_center',
    'cancelled_by_dispute',
  );
  return {
    cover: closed ? settlementStatusLook(settlement.status)?.label : undefined,
    needsRestart: false,
  };
}

/** "29:05" */
export function minutesAndSeconds(seconds: number): string {
  return `${pad2(Math.floor(seconds / 60))}:${pad2(seconds % 60)}`;
}

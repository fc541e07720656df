import { additiveWrites, useAdditiveDialog, type PageError } from '@/admin/kit';
import { combineReads } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';

import { adminAdjustPoints, adminAdjustWallet } from './calls';
import { fetchBalances, useBalances, type Balances, type UserList } from './queries';
import type { AdminUserRow } from './records';
import {
  adjustmentProblem,
  BLANK_ADJUSTMENT,
  wholeAmount,
  type AdjustmentForm,
} from './user-forms';

type Funds = { balances?: Balances };
type Holder = AdminUserRow & Funds;

const walletWrites = additiveWrites(fetchBalances);
const pointsWrites = additiveWrites(fetchBalances);

/** Only the exact amount counts, since the account's own dealings move its balances too. */
const movedByAmount =
  (balance: keyof Balances) =>
  ({ balances: before }: Funds, { balances: after }: Funds, { amount }: AdjustmentForm) =>
    before !== undefined && after?.[balance] === before[balance] + wholeAmount(amount);

/** The dialogs that book money and points to the account of the open sheet. */
export function useAdjustments(list: UserList, user: AdminUserRow | undefined, page: PageError) {
  const t = useT();
  const { balances, ...read } = useBalances(user);
  const rows: Holder[] = user ? [{ ...user, balances }] : [];
  const adjustment = {
    list: { ...combineReads(list, read), rows },
    idOf: ({ uid }: Holder) => uid,
    blank: BLANK_ADJUSTMENT,
    check: adjustmentProblem,
    failed: 'Тохируулахад алдаа гарлаа.',
    page,
  };

  return {
    wallet: useAdditiveDialog({
      ...adjustment,
      act: ({ uid }, { amount, reason }) =>
        adminAdjustWallet({ uid, amountMnt: wholeAmount(amount), reason: reason.trim() }),
      writes: walletWrites,
      tookEffect: movedByAmount('balanceMnt'),
      done: () => t('Хэтэвч тохируулагдлаа'),
    }),
    points: useAdditiveDialog({
      ...adjustment,
      act: ({ uid }, { amount, reason }) =>
        adminAdjustPoints({ userUid: uid, points: wholeAmount(amount), reason: reason.trim() }),
      writes: pointsWrites,
      tookEffect: movedByAmount('pointsBalance'),
      done: () => t('Оноо тохируулагдлаа'),
    }),
  };
}

import { useRecordDialog, type PageError } from '@/admin/kit';
import { accountName } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';

import { adminAdjustPoints, adminAdjustWallet } from './calls';
import type { UserList } from './queries';
import type { AdminUserRow } from './records';
import { adjustmentProblem, BLANK_ADJUSTMENT, wholeAmount } from './user-forms';

/** The dialogs that book money and points to an account. */
export function useAdjustments(list: UserList, page: PageError) {
  const t = useT();
  const adjustment = {
    list,
    idOf: ({ uid }: AdminUserRow) => uid,
    nameOf: accountName,
    blank: BLANK_ADJUSTMENT,
    check: adjustmentProblem,
    failed: 'Тохируулахад алдаа гарлаа.',
    page,
  };

  return {
    wallet: useRecordDialog({
      ...adjustment,
      act: ({ uid }, { amount, reason }) =>
        adminAdjustWallet({ uid, amountMnt: wholeAmount(amount), reason: reason.trim() }),
      done: t('Хэтэвч тохируулагдлаа'),
    }),
    points: useRecordDialog({
      ...adjustment,
      act: ({ uid }, { amount, reason }) =>
        adminAdjustPoints({ userUid: uid, points: wholeAmount(amount), reason: reason.trim() }),
      done: t('Оноо тохируулагдлаа'),
    }),
  };
}

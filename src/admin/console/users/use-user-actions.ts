import { useReasonDialog, useRecordDialog, type PageError } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import {
  adminAdjustPoints,
  adminAdjustWallet,
  adminDeleteUser,
  adminRestoreUser,
  adminSuspendUser,
  adminUpdateUser,
} from './calls';
import type { UserList } from './queries';
import type { AdminUserRow } from './records';
import {
  adjustmentProblem,
  BLANK_ADJUSTMENT,
  BLANK_EDIT,
  editFormOf,
  editProblem,
  toUserUpdate,
  wholeAmount,
} from './user-forms';
import { isSuspended } from './user-texts';

/** The six dialogs that change a listed account. Their failures also go to `page`. */
export function useUserActions(list: UserList, page: PageError, onDeleted: () => void) {
  const t = useT();
  const onAccount = { list, idOf: ({ uid }: AdminUserRow) => uid, page };
  const adjustment = {
    ...onAccount,
    blank: BLANK_ADJUSTMENT,
    check: adjustmentProblem,
    failed: t('Тохируулахад алдаа гарлаа.'),
  };

  return {
    edit: useRecordDialog({
      ...onAccount,
      blank: BLANK_EDIT,
      valuesOf: editFormOf,
      check: editProblem,
      act: ({ uid }, form) => adminUpdateUser(toUserUpdate(uid, form)),
      done: t('Хадгалагдлаа'),
      failed: t('Хадгалахад алдаа гарлаа.'),
    }),
    suspend: useReasonDialog({
      ...onAccount,
      offers: (user) => !isSuspended(user),
      act: ({ uid }, reason) => adminSuspendUser({ uid, reason: reason || undefined }),
      done: t('Хэрэглэгч түдгэлзүүлэгдлээ'),
      failed: t('Түдгэлзүүлэхэд алдаа гарлаа.'),
    }),
    restore: useRecordDialog({
      ...onAccount,
      offers: isSuspended,
      blank: {},
      act: ({ uid }) => adminRestoreUser({ uid }),
      done: t('Сэргээгдлээ'),
      failed: t('Сэргээхэд алдаа гарлаа.'),
    }),
    remove: useRecordDialog({
      ...onAccount,
      blank: {},
      act: ({ uid }) => adminDeleteUser({ uid }).then(onDeleted),
      done: t('Устгагдлаа'),
      failed: t('Устгахад алдаа гарлаа.'),
    }),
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

export type UserActions = ReturnType<typeof useUserActions>;

import { useReasonDialog, useRecordDialog, type PageError } from '@/admin/kit';
import { accountName } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';

import { adminDeleteUser, adminRestoreUser, adminSuspendUser, adminUpdateUser } from './calls';
import { fetchAccount, type UserList } from './queries';
import type { AdminUserRow } from './records';
import { useAdjustments } from './use-adjustments';
import { BLANK_EDIT, editFormOf, editProblem, toUserUpdate } from './user-forms';
import { isSuspended } from './user-texts';

/** The six dialogs that change a listed account. Failures also go to `page`. */
export function useUserActions(list: UserList, page: PageError, onDeleted: () => void) {
  const t = useT();
  const onAccount = { list, idOf: ({ uid }: AdminUserRow) => uid, nameOf: accountName, page };

  return {
    edit: useRecordDialog({
      ...onAccount,
      blank: BLANK_EDIT,
      fetch: fetchAccount,
      valuesOf: editFormOf,
      check: editProblem,
      act: (user, form) => adminUpdateUser(toUserUpdate(user, form)),
      done: t('Хадгалагдлаа'),
      failed: 'Хадгалахад алдаа гарлаа.',
    }),
    suspend: useReasonDialog({
      ...onAccount,
      offers: (row) => !isSuspended(row),
      act: ({ uid }, reason) => adminSuspendUser({ uid, reason: reason || undefined }),
      done: t('Хэрэглэгч түдгэлзүүлэгдлээ'),
      failed: 'Түдгэлзүүлэхэд алдаа гарлаа.',
    }),
    restore: useRecordDialog({
      ...onAccount,
      offers: isSuspended,
      blank: {},
      act: ({ uid }) => adminRestoreUser({ uid }),
      done: t('Сэргээгдлээ'),
      failed: 'Сэргээхэд алдаа гарлаа.',
    }),
    remove: useRecordDialog({
      ...onAccount,
      blank: {},
      act: ({ uid }) => adminDeleteUser({ uid }).then(onDeleted),
      done: t('Устгагдлаа'),
      failed: 'Устгахад алдаа гарлаа.',
    }),
    ...useAdjustments(list, page),
  };
}

export type UserActions = ReturnType<typeof useUserActions>;

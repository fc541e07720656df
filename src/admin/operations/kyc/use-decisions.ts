import { usePageError, useReasonDialog, useRowAction } from '@/admin/kit';
import { accountName, type Account } from '@/admin/shared/account-record';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';

import { isWaiting } from './applicant';
import { adminApproveKyc, adminRejectKyc } from './calls';

interface DecisionOptions {
  /** Failures raise no toast. */
  quiet?: boolean;
  onDecided?: () => void;
}

/** Approving and rejecting the listed applicants. */
export function useDecisions(
  list: ReadStatus & { rows: readonly Account[] },
  { quiet, onDecided }: DecisionOptions = {},
) {
  const t = useT();
  const page = usePageError();
  const shared = { list, idOf: ({ uid }: Account) => uid, nameOf: accountName, page, quiet };

  const approval = useRowAction({
    ...shared,
    exclusive: true,
    act: ({ uid }) => adminApproveKyc({ userUid: uid }).then(onDecided),
    done: t('Бүртгэл батлагдлаа'),
    failed: 'Батлахад алдаа гарлаа.',
  });
  const rejection = useReasonDialog({
    ...shared,
    offers: isWaiting,
    required: 'Татгалзах шалтгаан бичнэ үү.',
    act: ({ uid }, reason) => adminRejectKyc({ userUid: uid, reason }).then(onDecided),
    done: t('Бүртгэл татгалзлаа'),
    failed: 'Татгалзахад алдаа гарлаа.',
  });

  return {
    error: page.message,
    approve: approval.run,
    isApproving: approval.isBusy,
    rejection,
  };
}

import type { CsvColumns } from '@/admin/kit/format/csv';
import { bankLabel } from '@/domain/platform/banks';

import type { Payout } from './records';

/** The export from which the bank transfers are made. Its headers are never translated. */
export const PAYOUT_CSV: CsvColumns<Payout> = {
  weekOf: (payout) => payout.weekOf,
  userName: (payout) => payout.userName,
  userType: (payout) => payout.userType,
  amountMnt: (payout) => payout.amountMnt,
  bylFeeMnt: (payout) => payout.bylFeeMnt,
  netAmountMnt: (payout) => payout.netAmountMnt,
  bankName: (payout) => bankLabel(payout.bankName),
  accountNumber: (payout) => payout.accountNumber,
  accountHolderName: (payout) => payout.accountHolderName,
  iban: (payout) => payout.ibanNumber,
  status: (payout) => payout.status,
  bankTransactionRef: (payout) => payout.bankTransactionRef,
};

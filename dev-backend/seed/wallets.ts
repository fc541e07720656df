import { BYL_FEE_RATE, PLATFORM_FEE_RATE } from '@/domain/platform/constants';

import { ago, mondayOf, now, spanMs } from '../engine/clock';
import { newDigits } from '../engine/ids';
import { nameOf } from '../engine/users';
import { bankAccountsOf, completePayout, failPayout, openPayout } from '../functions/wallet';
import { addToTotals, awardPoints, bookMoney, bookPoints } from '../ledger';
import { ACCOUNTS, type AccountHandle } from './accounts';
import { fixedId } from './orders/ids';

/** An account's first is its primary one. The second household and the newcomers have none. */
const BANK_ACCOUNTS: [AccountHandle, bank: string, accountNumber: string, iban?: string][] = [
  ['household', 'khan', '5012345678', 'MN120005005012345678'],
  ['household', 'golomt', '1105123456'],
  ['org', 'khan', '5076543210', 'MN580005005076543210'],
  ['org2', 'golomt', '1175098765'],
  ['orgUnsigned', 'khan', '5033221100'],
  ['orgLapsed', 'khan', '5044556677'],
  ['center', 'golomt', '2205112233'],
  ['center2', 'khan', '5099887766'],
  ['suspended', 'xacbank', '5003344550'],
];

/** Points that staff gave on joining, enough to try paying with them. */
const WELCOME_POINTS: [AccountHandle, number][] = [
  ['household', 5000],
  ['household2', 1000],
  ['org', 8000],
  ['center', 3000],
  ['pupil', 6000],
];

/** Books past drop-offs, two days apart from `daysAgo` on, and returns what they credited. */
function dropOffs(handle: AccountHandle, daysAgo: number, totalsMnt: number[]): number {
  const { uid } = ACCOUNTS[handle];
  return totalsMnt.reduce((creditedMnt, totalMnt, index) => {
    const center = index % 3 === 2 ? ACCOUNTS.center2 : ACCOUNTS.center;
    const createdAt = ago({ days: daysAgo - index * 2, hours: index });
    const platformFeeMnt = Math.round(totalMnt * PLATFORM_FEE_RATE);
    const bylFeeMnt = Math.round(totalMnt * BYL_FEE_RATE);
    const amountMnt = totalMnt - platformFeeMnt - bylFeeMnt;

    bookMoney(uid, {
      type: 'dropoff_credit',
      amountMnt,
      platformFeeMnt,
      bylFeeMnt,
      counterpartyName: nameOf(center),
      createdAt,
    });
    awardPoints(uid, { type: 'earn_sale', amountMnt: totalMnt, createdAt });
    addToTotals(center.uid, { lifetimePaidMnt: totalMnt });
    return creditedMnt + amountMnt;
  }, 0);
}

const newBankReference = () => `TX${newDigits(8)}`;

/** A payout that staff recorded two days after it was made. A failed one returns to the wallet. */
function pastPayout(
  handle: AccountHandle,
  daysAgo: number,
  amountMnt: number,
  status: 'paid' | 'failed',
): void {
  const { uid } = ACCOUNTS[handle];
  const { id } = openPayout(
    uid,
    amountMnt,
    ago({ days: daysAgo }),
    fixedId(`payout ${uid} ${daysAgo}`),
  );
  const closedAt = ago({ days: daysAgo - 2 });

  if (status === 'paid') completePayout(id, newBankReference(), closedAt);
  else failPayout(id, 'Шилжүүлэг буцаагдсан', closedAt);
}

/** A payout asked for last week, and so reported in this one. */
function payoutOfThisWeek(handle: AccountHandle, totalsMnt: number[]) {
  const { uid } = ACCOUNTS[handle];
  const askedAt = new Date(Date.parse(mondayOf(now())) - spanMs({ days: 2 }));
  return openPayout(uid, dropOffs(handle, 16, totalsMnt), askedAt, fixedId(`payout ${uid}`)).id;
}

/** Bank accounts and the older money history; the settlements of recent weeks book their own. */
export function seedWallets(): void {
  BANK_ACCOUNTS.forEach(([handle, bankName, accountNumber, ibanNumber], index) => {
    const accounts = bankAccountsOf(ACCOUNTS[handle].uid);
    const bankAccountId = `bank-${index + 1}`;
    accounts.set(bankAccountId, {
      bankAccountId,
      bankName,
      accountNumber,
      accountHolderName: nameOf(ACCOUNTS[handle]),
      ibanNumber,
      isPrimary: accounts.all().length === 0,
      createdAt: ago({ days: 130 - index }),
    });
  });

  for (const [handle, points] of WELCOME_POINTS) {
    bookPoints(ACCOUNTS[handle].uid, {
      type: 'admin_adjust',
      points,
      reason: 'Угтах урамшуулал',
      createdAt: ago({ days: 120 }),
    });
  }

  pastPayout('household', 80, dropOffs('household', 90, [4200, 6800, 3500, 5100]), 'paid');
  pastPayout('household', 59, dropOffs('household', 68, [7400, 2900, 8600]), 'paid');
  dropOffs('household', 44, [5600, 7200]);
  // More than the threshold, without a bank account to send it to.
  dropOffs('household2', 40, [3800, 6400]);

  pastPayout('org', 94, dropOffs('org', 104, [48_000, 62_500, 39_000, 71_000]), 'paid');
  const returnedMnt = dropOffs('org', 82, [54_000, 46_500, 83_000]);
  pastPayout('org', 73, returnedMnt, 'failed');
  pastPayout('org', 59, returnedMnt + dropOffs('org', 68, [37_500, 58_000]), 'paid');
  dropOffs('org', 42, [44_000, 29_500]);

  completePayout(payoutOfThisWeek('suspended', [9200, 11_400]), newBankReference());
  completePayout(payoutOfThisWeek('orgUnsigned', [27_000]), newBankReference());
  payoutOfThisWeek('orgLapsed', [31_500, 18_000]);

  // Long overdue for its transfer.
  const { uid } = ACCOUNTS.org2;
  openPayout(
    uid,
    dropOffs('org2', 46, [96_000, 74_500]),
    ago({ days: 36 }),
    fixedId(`payout ${uid} 36`),
  );
}

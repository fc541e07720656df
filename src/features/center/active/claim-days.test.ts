/*
 * Checks grouping and labelling together, by running byClaimDay and then claimDayLabel on its
 * keys.
 */
import { TRANSLATORS } from '@/core/language/translate';
import { pickupOrderRecord } from '@/domain/orders/records';

import { byClaimDay, claimDayLabel } from './claim-days';

test('orders gather under the local day of their claim, across a month’s end', () => {
  // Months count from 0, so this is 1 March 2024; in that leap year the day before is 29 February.
  const now = new Date(2024, 2, 1, 9);
  // The second and third claims lie ten minutes apart but on either side of midnight, so they must
  // land in different groups. The last has no claim time.
  const claims = [
    new Date(2024, 2, 1, 8),
    new Date(2024, 2, 1, 0, 5),
    new Date(2024, 1, 29, 23, 55),
    new Date(2024, 1, 28),
    undefined,
  ];
  // Each id is the claim's index, which lets the expected groups also prove that the order of the
  // list is kept.
  const orders = claims.map((claimedAt, id) => ({
    ...pickupOrderRecord.read(String(id), {}),
    claimedAt,
  }));

  const days = [...byClaimDay(orders)].map(([day, ofDay]) => [
    claimDayLabel(day, now, TRANSLATORS.mn),
    ofDay.map((order) => order.orderId),
  ]);

  expect(days).toEqual([
    ['Өнөөдөр', ['0', '1']],
    ['Өчигдөр', ['2']],
    ['хоёрдугаар сарын 28. Лх', ['3']],
    ['Огноо тодорхойгүй', ['4']],
  ]);
});

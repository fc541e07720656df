import { toPendingPayments } from './pending-payments';
import { settlementRecord } from './records';

const { read } = settlementRecord;

test('payments come newest first, pickups winning a tie, each with a link that no id can bend', () => {
  const pickups = [
    read('undated', { orderId: 'o1' }),
    read('v&1', { orderId: 'o/2', createdAt: new Date(10) }),
  ];
  const walkIns = [
    read('tied', { createdAt: new Date(10) }),
    read('new?', { createdAt: new Date(11) }),
  ];

  expect(toPendingPayments(pickups, walkIns).map((payment) => payment.href)).toEqual([
    '/ctr/walkin/qr/new%3F',
    '/ctr/pickup/o%2F2/qr?verifId=v%261',
    '/ctr/walkin/qr/tied',
    '/ctr/pickup/o1/qr?verifId=undated',
  ]);
});

import { haulNotes } from './haul-notes';

type Order = Parameters<typeof haulNotes>[0];

const PENDING = ['amber', expect.stringMatching(/^Ачилт хийгдээгүй.*\n₮ 12,500$/)];
const REFUNDED = 'Үйлчилгээний төлбөрийг буцаан олгосон.';
const DECLINED = ['red', 'Буцаалтын хүсэлтийг хүлээж аваагүй: Ачсан'];
const CANCELLED = ['amber', expect.stringMatching(/^Цэг энэ хүсэлтийг цуцалсан/)];

test.each<[string, Partial<Order>, unknown[]]>([
  ['an owed refund, which only staff see', { refundState: 'owed' }, []],
  ['a refund asked for, in any status', { status: 'expired', refundState: 'requested' }, [PENDING]],
  ['a refund made', { status: 'refunded' }, [['green', `${REFUNDED}\n₮ 12,500`]]],
  ['a refund without a fee', { refundState: 'refunded', feeMnt: 0 }, [['green', REFUNDED]]],
  [
    'a refund asked for again',
    { status: 'refund_pending', refundDeclineReason: 'Ачсан' },
    [PENDING],
  ],
  [
    'a refused refund of a cancelled haul',
    { status: 'cancelled_by_center', refundDeclineReason: 'Ачсан' },
    [CANCELLED, DECLINED],
  ],
])('the notes of %s', (_, fields, expected) => {
  const order = { status: 'open', feeMnt: 12_500, issueReports: [], ...fields };
  const notes = haulNotes(order, (text) => text);
  expect(notes.map(({ tone, text }) => [tone, text])).toEqual(expected);
});

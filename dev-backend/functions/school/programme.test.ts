import type { RecordedLine } from '@/domain/school/calls';
import { parseChildHandinQr } from '@/domain/school/child-qr';

import { control } from '../../control';
import { walletOf } from '../../ledger';
import { ACCOUNTS, type Who } from '../../seed/accounts';
import { schoolFunctions as server } from './programme';
import { childHandins, sessions } from './store';

const childUid = ACCOUNTS.pupil.uid;
const PAPER = { itemId: 'mat_paper', qty: 10 };

let sessionId = '';

function startAs(who: Who) {
  const school = { name: '5-р сургууль', aimagKey: 'UB', district: 'CHD' };
  control.call(who, server.startCollectionSession, { school });
}

const record = (line: RecordedLine, who: Who = 'collector') =>
  control.call(who, server.recordChildHandin, {
    sessionId,
    childUid,
    lines: [line],
    clientRef: 'a',
  });

beforeEach(() => {
  control.reset();
  startAs('collector');
  sessionId = sessions.find({ status: 'open' })?.id ?? '';
});

test('a void undoes a hand-in once, however often it was sent', () => {
  const { pointsBalance, handinCount, handinCashTotalMnt } = walletOf(childUid);
  const untouched = sessions.get(sessionId);
  const answer = { totalAmountMnt: 2000, points: 20 };
  expect([record(PAPER), record(PAPER)]).toEqual([answer, answer]);

  const request = { handinId: childHandins.find({ sessionId })?.id ?? '', reason: 'Буруу' };
  control.call('collector', server.voidChildHandin, request);
  expect(() => control.call('collector', server.voidChildHandin, request)).toThrow('аль хэдийн');
  expect(() => record(PAPER)).toThrow('аль хэдийн');
  expect(walletOf(childUid)).toMatchObject({ pointsBalance, handinCount, handinCashTotalMnt });
  expect(sessions.get(sessionId)).toEqual(untouched);
});

test.each([
  ['a withdrawn item', { itemId: 'caps', qty: 1 }, 'хүлээн авахгүй'],
  ['half a piece', { itemId: 'books', qty: 0.5, amountMnt: 100 }, 'тоо хэмжээ'],
  ['cash above the range', { itemId: 'books', qty: 2, amountMnt: 1001 }, 'хязгаарт'],
])('%s is refused', (_, line, message) => {
  expect(() => record(line)).toThrow(message);
});

test('only staff record, into one open session each', () => {
  expect(() => record(PAPER, 'pupil')).toThrow('эрх');
  expect(() => startAs('collector')).toThrow('дуусгаагүй');
  control.call('collector', server.closeCollectionSession, { sessionId });
  expect(() => record(PAPER)).toThrow('хаагдсан');
});

test('a request can be read until it is replaced or expires', () => {
  const create = (replacesRequestId?: string) =>
    control.call('pupil', server.createChildHandinRequest, { lines: [PAPER], replacesRequestId });
  const read = ({ qrValue }: { qrValue: string }) =>
    control.call('collector', server.readChildHandinRequest, {
      token: parseChildHandinQr(qrValue) ?? '',
    });

  const first = create();
  const second = create(first.requestId);
  expect(() => read(first)).toThrow('хүчингүй');
  expect(read(second)).toMatchObject({ childUid, lines: [PAPER] });
  control.advanceClock({ minutes: 30 });
  expect(() => read(second)).toThrow('хугацаа');
});

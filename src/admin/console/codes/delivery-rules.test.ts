import { deliveriesAsText, visibleRows, type OutcomeFilter } from './delivery-rules';
import { readDeliveries } from './records';

const createdAtMs = new Date(2026, 2, 7, 9, 5).getTime();

const ROWS = readDeliveries({
  rows: [
    { id: 'sent', email: 'bat@mail.mn', purpose: 'reset', ok: true, skipped: true, createdAtMs },
    { id: 'bounced', email: 'dorj@mail.mn', purpose: 'invite', error: '550 No Mailbox' },
    { id: 'skipped', email: 'tuya@post.mn', purpose: 'login', skipped: true },
  ],
});

test.each<[OutcomeFilter, string, string[]]>([
  ['ok', '', ['sent']],
  ['failed', '', ['bounced']],
  ['skipped', '', ['skipped']],
  ['all', 'tuya@', ['skipped']],
  ['all', 'TUYA@post.mn', ['sent', 'bounced', 'skipped']],
  ['all', ' НУУЦ ҮГ', ['sent']],
  ['all', 'no mailbox', ['bounced']],
  ['all', 'invite', []],
])('the filter "%s" with the search "%s" shows %j', (filter, search, ids) => {
  expect(visibleRows(ROWS, filter, search).map(({ id }) => id)).toEqual(ids);
});

test('the copy has a line of four cells for each row', () => {
  expect(deliveriesAsText(ROWS).split('\n')).toEqual([
    '2026.03.07 09:05\tbat@mail.mn\treset\tok',
    '—\tdorj@mail.mn\tinvite\t550 No Mailbox',
    '—\ttuya@post.mn\tlogin\tfailed',
  ]);
});

test('outside text cannot add a cell, a row or a formula to the copy', () => {
  const rows = readDeliveries({
    rows: [{ email: '=1+1@mail.mn', purpose: 'reset', error: '550\t=A1\r\n+A2' }],
  });
  expect(deliveriesAsText(rows)).toBe("—\t'=1+1@mail.mn\treset\t550 =A1 +A2");
});

test.each([null, {}, { rows: 'none' }])('the answer %j has no rows', (answer) => {
  expect(readDeliveries(answer)).toEqual([]);
});

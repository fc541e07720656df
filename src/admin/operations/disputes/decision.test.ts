/*
 * Covers the weighing arithmetic and the step from a ruling to the decision that is sent. The
 * sample settlement stores totals that differ from quantity times rate, so a test can tell a
 * recomputed invoice from the stored one.
 */
import { disputeRecord } from '@/admin/shared/dispute-record';
import { settlementRecord } from '@/domain/settlement/records';

import { invoiceMnt, outcomeLabel, toDecision, type DisputeCase, type Ruling } from './decision';
import { linesTotalMnt, parseQuantity, weighingUnit } from './weighing';

const PAPER = { materialId: 'paper', materialName: 'Цаас', unit: 'kg', rateSnapshotMnt: 1001 };
const TYRE = { materialId: 'tyre', materialName: 'Дугуй', unit: 'piece', rateSnapshotMnt: 500 };

/**
 * The paper line stores 1001 although 2.5 × 1001 is 2502.5, and the stored total is 1001 + 500 =
 * 1501.
 */
function caseOf(scope: string, parties: object): DisputeCase {
  const items = [
    { ...PAPER, quantity: 2.5, variantLabel: '', lineTotalMnt: 1001 },
    { ...TYRE, quantity: 1, variantLabel: 'Жийп', lineTotalMnt: 500 },
  ];
  const settlement = settlementRecord.read('s', { ...parties, totalMnt: 1501, items });
  return { dispute: disputeRecord.read('d', { scope }), settlement, lines: settlement.items };
}

/**
 * Three different accounts, so that a strike on the wrong party shows up.
 */
const PARTIES = { centerId: 'point', requesterId: 'org', userId: 'citizen' };
const PICKUP = caseOf('verification', PARTIES);

// A comma works as the decimal sign, and whatever is no plain, non-negative number becomes 0.
test.each([
  ['2.5', 2.5],
  ['2,5', 2.5],
  ['2.', 2],
  ['', 0],
  ['abc', 0],
  ['-3', 0],
  ['1,2,3', 0],
  ['Infinity', 0],
])('the typed quantity "%s" is %d', (text, quantity) => {
  expect(parseQuantity(text)).toBe(quantity);
});

// Each line of 0.5 rounds to 1, which makes 2; rounding the sum would give 1.
test('a total rounds each line first, halves up', () => {
  const half = { quantity: 0.5, rateSnapshotMnt: 1 };
  expect(linesTotalMnt([half, half])).toBe(2);
});

test('volumes and tonnes do not pass for pieces', () => {
  expect(['kg', 'piece', 'm3', 'tn', 'bag'].map(weighingUnit)).toEqual([
    'кг',
    'ш',
    'м³',
    'тн',
    'ш',
  ]);
});

test('a decision without an outcome reads as void', () => {
  expect([undefined, 'split', 'later'].map(outcomeLabel)).toEqual(['Цуцлах', 'Хуваах', 'later']);
});

test.each(['uphold_producer', 'split'] as const)('%s invoices the lines it sends', (outcome) => {
  // Paper rounds from 2502.5 to 2503, and the tyre adds 500.
  expect(invoiceMnt(PICKUP, outcome)).toBe(3003);
  // The strike is set but must not be sent, since the outcome is not "void". The line totals and
  // the empty variant label are gone too.
  expect(toDecision(PICKUP, { outcome, note: ' Дахин жинлэв ', strike: 'center' })).toEqual({
    disputeId: 'd',
    outcome,
    resolutionNote: 'Дахин жинлэв',
    adjustedItems: [
      { ...PAPER, quantity: 2.5 },
      { ...TYRE, quantity: 1, variantLabel: 'Жийп' },
    ],
  });
});

test('upholding the buying point ignores the edits', () => {
  const outcome = 'uphold_center';
  expect(invoiceMnt(PICKUP, outcome)).toBe(1501);
  expect(
    toDecision(PICKUP, { outcome, note: 'Зөв', strike: 'none' }).adjustedItems,
  ).toBeUndefined();
});

// The scope "verification" points at the requester and an unknown scope at the user. A settlement
// that names no one yields no strike.
test.each<[DisputeCase, Ruling['strike'], string | undefined]>([
  [PICKUP, 'none', undefined],
  [PICKUP, 'center', 'point'],
  [PICKUP, 'producer', 'org'],
  [caseOf('unheard-of', PARTIES), 'producer', 'citizen'],
  [caseOf('dropoff', {}), 'center', undefined],
])('voiding strikes only a party that the settlement names (%#)', (disputeCase, strike, uid) => {
  expect(toDecision(disputeCase, { outcome: 'void', note: 'Худал', strike })).toEqual({
    disputeId: 'd',
    outcome: 'void',
    resolutionNote: 'Худал',
    strikeUid: uid,
  });
});

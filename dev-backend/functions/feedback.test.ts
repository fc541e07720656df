/*
 * Sends feedback reports that each break one rule, and checks that the refusal names that rule and
 * that nothing is stored.
 */
import type { FeedbackReport } from '@/domain/feedback/calls';

import { control } from '../control';
import { ACCOUNTS } from '../seed/accounts';
import { storePicture } from '../seed/pictures';
import { feedbackFunctions } from './feedback';

const REPORT: FeedbackReport = {
  kind: 'bug',
  message: 'Товч ажиллахгүй байна.',
  photos: [],
  platform: 'android',
};

const photoOf = ({ uid }: { uid: string }) => storePicture(`feedback/${uid}/photo.svg`);

beforeEach(() => control.reset('accounts'));

// The changes are functions because this table is built before beforeEach runs, and a picture
// stored then would precede the reset. The padded message has 15 characters but only 9 once
// trimmed, one short of the minimum.
test.each<[string, () => Partial<FeedbackReport>, string]>([
  ['a message padded to length', () => ({ message: '   123456789   ' }), '10–2000'],
  ["another account's photo", () => ({ photos: [photoOf(ACCOUNTS.org)] }), 'зураг буруу'],
  ['a fifth photo', () => ({ photos: Array(5).fill(photoOf(ACCOUNTS.household)) }), 'зураг буруу'],
])('a report with %s is refused', (_, change, refusal) => {
  const send = () =>
    control.call('household', feedbackFunctions.submitFeedback, { ...REPORT, ...change() });

  expect(send).toThrow(refusal);
  expect(control.list('feedback')).toEqual([]);
});

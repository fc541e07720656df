import {
  CENTER_RULE,
  HOUSEHOLD_RULE as HOUSEHOLD,
  ORG_RULE,
  withdrawObstacle,
  type WithdrawFacts,
  type WithdrawRule,
} from './withdraw-rules';

const READY: WithdrawFacts = {
  profileComplete: true,
  hasPrimaryAccount: true,
  balance: 1,
  thresholdMnt: 10_000,
};
const NOTHING = { profileComplete: false, hasPrimaryAccount: false, balance: 0 };

test.each<[string, WithdrawRule, Partial<WithdrawFacts>, string | undefined]>([
  ['a household at the threshold', HOUSEHOLD, { balance: 10_000 }, undefined],
  ['a household one tögrög short', HOUSEHOLD, { balance: 9_999 }, 'below-threshold'],
  ['a household when the threshold is 0', HOUSEHOLD, { balance: 0, thresholdMnt: 0 }, undefined],
  ['a household whose threshold is unread', HOUSEHOLD, { thresholdMnt: undefined }, 'unknown'],
  ['a household whose profile is unread', HOUSEHOLD, { profileComplete: undefined }, 'unknown'],
  ['a household that lacks everything', HOUSEHOLD, NOTHING, 'profile'],
  ['an organisation with one tögrög', ORG_RULE, {}, undefined],
  ['an organisation with nothing to take', ORG_RULE, { balance: 0 }, 'no-balance'],
  ['an organisation that lacks everything', ORG_RULE, NOTHING, 'profile'],
  [
    'an organisation with only a profile',
    ORG_RULE,
    { ...NOTHING, profileComplete: true },
    'bank-account',
  ],
  ['a buying point without a full profile', CENTER_RULE, { profileComplete: false }, undefined],
  ['a buying point that lacks everything', CENTER_RULE, NOTHING, 'bank-account'],
  ['a buying point in debt', CENTER_RULE, { balance: -500 }, 'no-balance'],
])('what stops %s from withdrawing', (_, rule, facts, kind) => {
  expect(withdrawObstacle(rule, { ...READY, ...facts })?.kind).toBe(kind);
});

import { supportAccent, supportAccentFor, TONES } from './accents';
import { chromeRole } from './chrome-role';
import { fillForWhiteText, withAlpha } from './colors';
import { TOKENS } from './tokens';

test.each([
  [TOKENS.coral, '#bf5433'],
  [TOKENS.brand, '#3a853d'],
  [TOKENS.amber, '#a36717'],
  [TOKENS.gold, '#9b6a0e'],
  ['#fff', '#757575'],
  [TOKENS.green, TOKENS.green],
  [TOKENS.hairline, TOKENS.hairline],
])('white text on %s is readable on the fill %s', (color, fill) => {
  expect(fillForWhiteText(color)).toBe(fill);
});

test('only a hex colour takes an opacity', () => {
  expect(withAlpha('#abc', 0.07)).toBe('rgba(170,187,204,0.07)');
  expect(withAlpha(TOKENS.hairline, 0.07)).toBeUndefined();
});

test('support accents repeat in both directions', () => {
  expect([5, -1, -6].map(supportAccent)).toEqual([TONES.teal, TONES.coral, TONES.coral]);
  expect([3, 4].map((index) => supportAccentFor('org', index))).toEqual([TONES.blue, TONES.teal]);
});

test.each([
  ['the token while the profile loads', { type: 'org' }, undefined, 'org'],
  ['the profile over a stale token', { type: 'regular' }, 'center', 'center'],
  ['nothing for a member, whatever the token says', { type: 'org' }, 'member', undefined],
  ['nothing for staff', { admin: true }, 'org', undefined],
  ['nothing when signed out', {}, undefined, undefined],
])('the chrome follows %s', (_, claims, profileType, role) => {
  expect(chromeRole(claims, profileType)).toBe(role);
});

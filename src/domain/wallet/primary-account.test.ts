import { flagsAfterRemoval, flagsForPrimary } from './primary-account';

/** "aBc": three accounts, oldest first, of which the capital is primary. */
const list = (letters: string) =>
  [...letters].map((letter) => ({
    bankAccountId: letter.toLowerCase(),
    isPrimary: letter === letter.toUpperCase(),
  }));

test.each([
  ['Abc', 'c', 'aC'],
  ['Abc', 'a', ''],
  ['ABc', 'b', 'a'],
  ['Abc', 'z', ''],
])('in %s, choosing %s writes "%s"', (accounts, chosen, written) => {
  expect(flagsForPrimary(list(accounts), chosen)).toEqual(list(written));
});

test.each([
  ['Abc', 'a', 'B'],
  ['abC', 'c', 'A'],
  ['Abc', 'b', ''],
  ['A', 'a', ''],
])('in %s, removing %s writes "%s"', (accounts, removed, written) => {
  expect(flagsAfterRemoval(list(accounts), removed)).toEqual(list(written));
});

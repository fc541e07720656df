/*
 * Checks that a refused call is undone, that rows are detached from the store, and that an id
 * holding a slash is turned away. Each test starts from a cleared store with purse `a` alone.
 */
import { runAs } from '../wire/callables';
import { collection } from './collection';
import { refuse } from './refusal';
import { clearStore, onCommit } from './store';

const purses = collection<{ coins: number; notes?: string[] }>('purses');

beforeEach(() => {
  clearStore();
  purses.set('a', { coins: 5, notes: ['old'] });
});

test('a refused call leaves nothing behind but what it asked to keep', () => {
  const heard = jest.fn();
  const stop = onCommit(heard);
  const call = () =>
    runAs(undefined, () => {
      purses.update('a', { coins: 0 });
      purses.delete('a');
      purses.set('b', { coins: 5 });
      // What this callback writes outlasts the refusal, unlike the three changes above it.
      refuse('aborted', 'Болсонгүй.', () => purses.set('tries', { coins: 1 }));
    });

  expect(call).toThrow('Болсонгүй.');
  stop();
  expect(purses.all()).toEqual([
    { id: 'a', coins: 5, notes: ['old'] },
    { id: 'tries', coins: 1 },
  ]);
  // One commit with one path: listeners never hear of the writes that were undone.
  expect(heard.mock.calls).toEqual([[['purses/tries']]]);
});

test('rows are copies, and `undefined` removes a field', () => {
  purses.require('a').notes?.push('new');
  expect(purses.require('a').notes).toEqual(['old']);
  expect(purses.update('a', { notes: undefined })).toStrictEqual({ id: 'a', coins: 5 });
});

test('an id cannot reach into another collection', () => {
  collection('purses/a/secrets').set('s', {});
  // Joined to `purses/`, this id would spell the path of the document just stored.
  expect(purses.get('a/secrets/s')).toBeUndefined();
  expect(() => purses.delete('a/secrets/s')).toThrow();
});

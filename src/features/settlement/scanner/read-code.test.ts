import { fakeServer } from '@/testing/fake-server';

import { readCode } from './read-code';

const TOKEN = 'abcdefghijklmnop';
const HANDIN = `velm:c:24681357.${TOKEN}`;

test.each([
  ['verification', HANDIN, /сурагчийн тушаалтын QR/],
  ['dropoff', `velm:handin:${TOKEN}`, /сурагчийн тушаалтын QR/],
  ['walkin', HANDIN, /сурагчийн тушаалтын QR/],
  ['walkin', ' VELM:C:24681357', /Энэ бол сурагчийн код/],
  ['walkin', 'https://example.test', /иргэний QR код биш/],
  ['child', 'velm:u:99112233', /сурагчийн QR код биш/],
] as const)('in the scope %s, %s gets a hint and causes no call', async (scope, text, hint) => {
  const { calls } = fakeServer({});
  expect(await readCode(scope, text)).toEqual({ hint: expect.stringMatching(hint) });
  expect(calls).toEqual([]);
});

test("a hand-in request opens with its lines, though its code also holds the pupil's", async () => {
  const pupil = { childUid: 'p1', childName: 'A&B', childCode: '24681357' };
  const { calls } = fakeServer({
    readChildHandinRequest: () => ({ requestId: 'r1', ...pupil, lines: [{ qty: 2 }] }),
  });

  expect(await readCode('child', HANDIN)).toEqual({
    path: '/collector/record?requestId=r1&childUid=p1&name=A%26B&code=24681357&lines=%5B%7B%22qty%22%3A2%7D%5D',
    replace: true,
  });
  expect(calls).toEqual([['readChildHandinRequest', { token: TOKEN }]]);
});

test('a personal code opens the first pupil who has it', async () => {
  const pupils = ['p1', 'p2'].map((uid) => ({ uid, displayName: 'Anu', childCode: '24681357' }));
  fakeServer({
    findChildForHandin: ({ code }: { code: string }) => ({
      children: pupils.filter(({ childCode }) => childCode === code),
    }),
  });

  expect(await readCode('child', '2468-1357')).toEqual({
    path: '/collector/record?childUid=p1&name=Anu&code=24681357',
    replace: true,
  });
  expect(await readCode('child', 'velm:c:11112222')).toEqual({
    hint: 'Ийм кодтой сурагч олдсонгүй.',
  });
});

test("a household's code is not tried as a pickup's when the server merely fails", async () => {
  const { calls } = fakeServer({ lockVerification: () => ({ verifId: 'v1' }) });
  await expect(readCode('dropoff', 'token')).rejects.toThrow();
  expect(calls).toEqual([['lockDropoff', { qrToken: 'token' }]]);
});

test('an id is encoded on its way into the review link', async () => {
  fakeServer({ lockVerification: () => ({ verifId: 'a/b&scope=x' }) });
  expect(await readCode('verification', 'token')).toEqual({
    path: '/org/orders/verify?verifId=a%2Fb%26scope%3Dx&scope=verification',
    replace: false,
  });
});

import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import * as v from 'valibot';

import { control } from '../control';
import { createCheckout } from '../engine/checkouts';
import { config } from '../engine/config';
import { downloadUrl, grantUpload, signMediaUpload } from '../engine/files';
import { ACCOUNTS } from '../seed/accounts';
import { PLACES } from '../seed/places';
import { startServer } from './server';
import { issueTokens } from './tokens';

const ACCOUNTS_API = '/identitytoolkit.googleapis.com/v1/accounts';
const LISTEN = '/google.firestore.v1.Firestore/Listen/channel';
const WRITE = '/google.firestore.v1.Firestore/Write/channel';
const CALL = '/demo/region';

let server: Awaited<ReturnType<typeof startServer>>;

function send(link: string, init?: RequestInit) {
  const path = link.replace(config.origin, '');
  return fetch(`http://127.0.0.1:${server.port}${path}`, { redirect: 'manual', ...init });
}

const post = (link: string, body?: RequestInit['body']) => send(link, { method: 'POST', body });
const postJson = async (link: string, body: object): Promise<unknown> =>
  (await post(link, JSON.stringify(body))).json();

beforeAll(async () => (server = await startServer(0)));
afterAll(() => server.stop());
beforeEach(() => control.reset('accounts'));
afterEach(() => expect(control.defects()).toEqual([]));

test.each([
  [`${CALL}/requestEmailOtp`, 'not JSON', 400],
  [`${CALL}/requestEmailOtp`, '{"data":7}', 400],
  [`${ACCOUNTS_API}:signInWithPassword`, '{"email":5}', 400],
  [`${ACCOUNTS_API}:lookup`, '{"idToken":"a.b.c"}', 400],
  ['/securetoken.googleapis.com/v1/token', '', 400],
  [`${LISTEN}?SID=unknown`, '', 400],
  [LISTEN, 'ofs=0&req0___data__={', 400],
  [LISTEN, 'ofs=0&req0___data__={"addTarget":null}', 400],
  [WRITE, 'ofs=0&req0___data__={"writes":[{"update":{"name":"nowhere"}}]}', 400],
  ['/v1/projects/p/databases/d/documents:runAggregationQuery', '{}', 400],
  ['/v1/%E0%A4:runAggregationQuery', '{}', 400],
  ['/v1_1/cloud/image/upload', 'no form', 400],
  ['/checkout/unknown/pay', '', 404],
  ['//', '', 404],
])('POST %s with %j is turned away', async (path, body, status) => {
  expect((await post(path, body)).status).toBe(status);
  expect((await send('/robots.txt', { method: 'HEAD' })).status).toBe(200);
});

test('a call without its arguments is turned away, and noted', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect((await post(`${CALL}/signupAsRegular`, '{"data":{}}')).status).toBe(400);
  expect(control.defects().splice(0)).toHaveLength(1);
  log.mockRestore();
});

test('a password change needs a recent sign-in, and replaces the old password', async () => {
  const { uid, email } = ACCOUNTS.household;
  const change = (idToken: string) =>
    postJson(`${ACCOUNTS_API}:update`, { idToken, password: 'Shine-2026' });
  const signIn = (password: string) =>
    postJson(`${ACCOUNTS_API}:signInWithPassword`, { email, password });

  const stale = issueTokens(uid).idToken;
  control.advanceClock({ minutes: 6 });
  expect(await change(stale)).toEqual({ error: { message: 'CREDENTIAL_TOO_OLD_LOGIN_AGAIN' } });

  await change(issueTokens(uid).idToken);
  expect(await signIn(config.password)).toHaveProperty('error');
  expect(await signIn('Shine-2026')).toMatchObject({ localId: uid });
});

test('a private object is written and read only through its own unexpired link', async () => {
  const key = 'kyc/household/гэрчилгээ.png';
  const { uploadUrl, publicUrl } = grantUpload(key, 'image/png');
  const put = (link: string, type: string) =>
    send(link, { method: 'PUT', headers: { 'content-type': type }, body: 'pixels' });

  expect(publicUrl).toBe('');
  expect((await put(uploadUrl, 'text/html')).status).toBe(403);
  expect((await put(downloadUrl(key), 'image/png')).status).toBe(403);
  expect((await put(uploadUrl, 'image/png')).status).toBe(200);

  const link = downloadUrl(key);
  expect(await (await send(link)).text()).toBe('pixels');
  expect((await send(`/storage/${key}`)).status).toBe(403);
  control.advanceClock({ minutes: 11 });
  expect((await send(link)).status).toBe(403);
});

test('a media upload is served back, but only when signed for its folder', async () => {
  const { signature, timestamp } = signMediaUpload('avatars/me');
  const upload = (folder: string) => {
    const form = new FormData();
    form.append('file', new Blob(['pixels'], { type: 'image/png' }));
    Object.entries({ folder, signature, timestamp }).forEach(([key, value]) =>
      form.append(key, String(value)),
    );
    return post('/v1_1/cloud/image/upload', form);
  };

  expect((await upload('avatars/other')).status).toBe(401);
  const answer: unknown = await (await upload('avatars/me')).json();
  const { secure_url } = v.parse(v.object({ secure_url: v.string() }), answer);
  expect(await (await send(secure_url)).text()).toBe('pixels');
});

test('an uploaded video is reported with its duration', async () => {
  const form = new FormData();
  form.append('file', new Blob([readFileSync(join(__dirname, '../seed/clip.mp4'))]));
  Object.entries(signMediaUpload('intro')).forEach(([key, value]) => form.append(key, `${value}`));

  const answer = await post('/v1_1/cloud/video/upload', form);
  expect(await answer.json()).toMatchObject({ duration: expect.closeTo(4, 0) });
});

test('a checkout can be left and paid later, and is paid only once', async () => {
  const onPaid = jest.fn();
  const returnUrl = 'velmora://payment/return';
  const { checkoutUrl } = createCheckout({
    title: '<b>Багц</b>',
    amountMnt: 30_000,
    returnUrl,
    next: '/kyc',
    onPaid,
  });
  const choose = async (choice: string) =>
    (await post(`${checkoutUrl}/${choice}`)).headers.get('location');

  expect(await (await send(checkoutUrl)).text()).not.toContain('<b>');
  expect(await choose('cancel')).toBe(`${returnUrl}?status=cancel&next=%2Fkyc`);
  expect(onPaid).not.toHaveBeenCalled();
  expect(await choose('pay')).toBe(`${returnUrl}?status=success&next=%2Fkyc`);
  await choose('pay');
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test('the geocoder finds places by word and by point, for a caller that names itself', async () => {
  const sendAs = (agent: string, path: string) =>
    send(`/geocoder/${path}`, { headers: { 'user-agent': agent } });
  const ask = async (path: string): Promise<unknown> => (await sendAs('Velmora', path)).json();
  const zaisan = { lat: String(PLACES.zaisan.lat) };

  expect(await ask('search?q=зайсан, хан-уул')).toMatchObject([zaisan]);
  expect(await ask('reverse?lat=47.885&lon=106.915')).toMatchObject(zaisan);
  expect(await ask('reverse?lat=45&lon=100')).toHaveProperty('error');
  expect(await sendAs('okhttp/4.12.0', 'search?q=зайсан')).toHaveProperty('status', 403);
});

test('a password change revokes older tokens and returns fresh ones', async () => {
  const lookUp = (idToken: string) => postJson(`${ACCOUNTS_API}:lookup`, { idToken });
  const refresh = async (token: string): Promise<unknown> =>
    (await post('/securetoken.googleapis.com/v1/token', `refresh_token=${token}`)).json();
  const old = issueTokens(ACCOUNTS.household.uid);

  const fresh = v.parse(
    v.object({ idToken: v.string(), refreshToken: v.string() }),
    await postJson(`${ACCOUNTS_API}:update`, { idToken: old.idToken, password: 'Shine-2026' }),
  );

  const expired = { error: { message: 'TOKEN_EXPIRED' } };
  expect([await lookUp(old.idToken), await refresh(old.refreshToken)]).toEqual([expired, expired]);
  expect(await lookUp(fresh.idToken)).toHaveProperty('users');
  expect(await refresh(fresh.refreshToken)).toHaveProperty('access_token');
});

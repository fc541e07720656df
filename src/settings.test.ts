import { readFileSync } from 'node:fs';

import { readSettings, type Environment } from './settings';

const example: Environment = Object.fromEntries(
  [...readFileSync('.env.example', 'utf8').matchAll(/^EXPO_PUBLIC_(\w+)=(.*)$/gm)].map(
    ([, name, value]) => [name, value],
  ),
);

const complete: Environment = {
  ...example,
  FIREBASE_PROJECT_ID: 'velmora-live',
  FIREBASE_API_KEY: 'key',
  FIREBASE_APP_ID: 'app',
  FUNCTIONS_REGION: 'asia-east2',
  WEB_SITE_URL: 'https://example.mn/',
  MEMBER_PAGE_URL: 'https://example.mn/member',
  CHILD_EMAIL_DOMAIN: 'Pupils.Example.mn',
};

test('with nothing set, development faces the dev backend', () => {
  const { devBackend, webSiteUrl } = readSettings({}, false);
  expect(devBackend).toMatchObject({ origin: webSiteUrl, host: '127.0.0.1' });
});

test('a test build faces the dev backend whatever else is set', () => {
  expect(readSettings({ ...complete, STAGE: 'test' }, true)).toEqual({
    ...readSettings({}, false),
    stage: 'test',
  });
});

test('the example file with its blanks filled in makes a release', () => {
  expect(readSettings(complete, true)).toMatchObject({
    stage: 'release',
    devBackend: null,
    webSiteUrl: 'https://example.mn',
    childEmailDomain: 'pupils.example.mn',
  });
});

test.each(Object.keys(example))('a release without %s stops and names it', (name) => {
  expect(() => readSettings({ ...complete, [name]: '' }, true)).toThrow(`${name} is missing`);
});

test.each([
  ['STAGE', 'development'],
  ['STAGE', 'tset'],
  ['DEV_BACKEND_URL', 'http://127.0.0.1:9000'],
  ['FIREBASE_PROJECT_ID', 'demo-velmora'],
  ['GEOCODER_URL', 'https://localhost:8787'],
  ['TILE_URL', 'https://10.0.2.2'],
  ['MEDIA_API_URL', 'http://media.example.mn'],
  ['WEB_SITE_URL', 'example.mn'],
  ['MEDIA_DELIVERY_HOST', '127.0.0.1:8787'],
  ['VIDEO_SHORT_LINK_HOST', 'https://youtu.be'],
  ['CHILD_EMAIL_DOMAIN', 'pupils.velmora.test'],
])('a release with %s=%s stops and names it', (name, value) => {
  expect(() => readSettings({ ...complete, [name]: value }, true)).toThrow(`EXPO_PUBLIC_${name} `);
});

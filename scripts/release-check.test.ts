import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import eas from '../eas.json';

const PROFILE = eas.build.production.env;

const COMPLETE = {
  ...parseEnv(readFileSync('.env.example', 'utf8')),
  ...PROFILE,
  EXPO_PUBLIC_FIREBASE_PROJECT_ID: 'velmora-live',
  EXPO_PUBLIC_FIREBASE_API_KEY: 'key',
  EXPO_PUBLIC_FIREBASE_APP_ID: 'app',
  EXPO_PUBLIC_FUNCTIONS_REGION: 'asia-east2',
  EXPO_PUBLIC_WEB_SITE_URL: 'https://example.mn',
  EXPO_PUBLIC_MEMBER_PAGE_URL: 'https://example.mn/member',
  EXPO_PUBLIC_CHILD_EMAIL_DOMAIN: 'pupils.example.mn',
  OPERATOR_TEXTS_REVIEWED: '1',
};

/** Runs Expo's CLI with these settings alone, as the EAS CLI and the build service do. */
function expo(command: string, settings: Record<string, string>) {
  const bare = { PATH: process.env.PATH, EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1' };
  return spawnSync(process.execPath, ['node_modules/expo/bin/cli', ...command.split(' ')], {
    encoding: 'utf8',
    env: { ...bare, NODE_ENV: 'production', ...settings },
  });
}

test('the app config loads with nothing but the build profile', () => {
  const { stdout, stderr } = expo('config --json', PROFILE);
  expect(stderr).toBe('');
  expect(JSON.parse(stdout)).toMatchObject({ slug: 'velmora' });
});

test.each([
  ['EXPO_PUBLIC_TILE_URL is missing', { EXPO_PUBLIC_TILE_URL: '' }],
  ['GOOGLE_SERVICES_JSON is missing', { EAS_BUILD: 'true' }],
  ['EXPO_PUBLIC_STAGE is "test"', { EAS_BUILD: 'true', EXPO_PUBLIC_STAGE: 'test' }],
  ['src/dictionary/operator/ are drafts', { OPERATOR_TEXTS_REVIEWED: '' }],
])('a release bundle stops when %s', (message, fault) => {
  const command = 'export:embed --platform android --dev false --bundle-output dist/refused.js';
  const { status, stderr } = expo(command, { ...COMPLETE, ...fault });
  expect(stderr).toContain(message);
  expect(status).toBe(1);
});

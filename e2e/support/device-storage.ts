import { DAY_MS } from '@/core/format/calendar';
import { settings } from '@/settings';

import { identities } from '../../dev-backend/engine/identities';
import { issueTokens } from '../../dev-backend/wire/tokens';

/** Far enough off that a test which moves the browser's clock does not race a token refresh. */
const TOKEN_EXPIRY_MS = 365 * DAY_MS;

export interface DeviceOptions {
  language?: 'mn' | 'en';
  /** Leaves the intro and the guided tours unseen. */
  firstRun?: boolean;
  /** Further entries of the device's key-value storage. */
  storage?: Record<string, string>;
}

const SEEN = {
  'velm:intro:v1': '1',
  'velm:tour:user:v1': '1',
  'velm:tour:org:v1': '1',
  'velm:tour:ctr:v1': '1',
};

export function deviceEntries({ language, firstRun, storage }: DeviceOptions) {
  return { ...(firstRun ? {} : SEEN), ...(language && { 'velm:lang': language }), ...storage };
}

/** What the identity SDK leaves in storage after a sign-in. */
export function sessionEntry(uid: string) {
  const { apiKey } = settings.firebase;
  const { idToken, refreshToken } = issueTokens(uid);
  const user = {
    uid,
    email: identities.require(uid).email,
    emailVerified: true,
    isAnonymous: false,
    stsTokenManager: {
      accessToken: idToken,
      refreshToken,
      expirationTime: Date.now() + TOKEN_EXPIRY_MS,
    },
  };
  return { [`firebase:authUser:${apiKey}:[DEFAULT]`]: JSON.stringify(user) };
}

import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth } from 'firebase/auth';
import { connectFirestoreEmulator, initializeFirestore } from 'firebase/firestore';
import { connectFunctionsEmulator, getFunctions } from 'firebase/functions';

import { authPersistence } from '@/core/device/auth-persistence';
import { settings } from '@/settings';

import { limitIdentityRequests } from './identity-requests';
import { watchServerClock } from './server-clock';

watchServerClock();

const app = initializeApp(settings.firebase);

export const auth = initializeAuth(app, { persistence: authPersistence });
limitIdentityRequests(auth);
export const db = initializeFirestore(app, { ignoreUndefinedProperties: true });
export const functions = getFunctions(app, settings.functionsRegion);

if (settings.devBackend) {
  const { origin, host, port } = settings.devBackend;
  connectAuthEmulator(auth, origin, { disableWarnings: true });
  connectFirestoreEmulator(db, host, port);
  connectFunctionsEmulator(functions, host, port);
}

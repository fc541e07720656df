// Lets this file import the app's TypeScript.
import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';

// Loading the settings validates them, so a faulty release stops here and not on a phone.
import { settings } from './src/settings';

/** The page colour, so that the system's splash passes into the app's own without a flash. */
const BACKGROUND = '#F1EFE8';
const ICON_BACKGROUND = '#2A2F72';
const NOTIFICATION_TINT = '#E9694A';

if (settings.stage === 'test' && process.env.EAS_BUILD) {
  throw new Error('The setting EXPO_PUBLIC_STAGE is "test", which faces the dev backend.');
}

function buildSetting(name: string, value: string | undefined) {
  if (!value && settings.stage === 'release') {
    throw new Error(`The setting ${name} is missing. See .env.example.`);
  }
  return settings.stage === 'test' ? undefined : value || undefined;
}

const projectId = buildSetting('EAS_PROJECT_ID', process.env.EAS_PROJECT_ID);
const googleServicesFile = buildSetting('GOOGLE_SERVICES_JSON', process.env.GOOGLE_SERVICES_JSON);

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version: '1.0.0',
  scheme: 'velmora',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  // The app looks for updates itself, so that it can ask before it restarts.
  updates: projectId
    ? { url: `https://u.expo.dev/${projectId}`, checkAutomatically: 'ON_ERROR_RECOVERY' }
    : { enabled: false },
  android: {
    package: 'mn.velmora.app',
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      backgroundColor: ICON_BACKGROUND,
    },
    googleServicesFile,
    // The key-value storage holds the identity service's refresh token.
    allowBackup: false,
    // Permissions that the template or a module declares and no feature needs.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { output: 'single', favicon: './assets/favicon.png', lang: 'mn' },
  plugins: [
    'expo-router',
    'expo-secure-store',
    'expo-local-authentication',
    'expo-location',
    'expo-web-browser',
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    [
      'expo-notifications',
      {
        icon: './assets/notification-icon.png',
        color: NOTIFICATION_TINT,
        defaultChannel: 'default',
      },
    ],
    [
      'expo-splash-screen',
      { image: './assets/splash-icon.png', imageWidth: 124, backgroundColor: BACKGROUND },
    ],
  ],
  // Unit and date labels read the active language outside React; compiled, they would go stale.
  experiments: { reactCompiler: false, typedRoutes: false },
  extra: { eas: { projectId } },
};

export default config;

import type { ConfigContext, ExpoConfig } from 'expo/config';

/** The page colour, so that the system's splash passes into the app's own without a flash. */
const BACKGROUND = '#F1EFE8';
const ICON_BACKGROUND = '#2A2F72';
const NOTIFICATION_TINT = '#E9694A';

const facesDevBackend = process.env.EXPO_PUBLIC_STAGE === 'test';

const app: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version: '1.0.0',
  scheme: 'velmora',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  android: {
    package: 'mn.velmora.app',
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      backgroundColor: ICON_BACKGROUND,
    },
    googleServicesFile: facesDevBackend ? undefined : process.env.GOOGLE_SERVICES_JSON || undefined,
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
    // The router's own page of all route files is no part of the app.
    ['expo-router', { sitemap: false }],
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
};

/**
 * Adds the above to app.json, where `eas init` writes the project id. The EAS CLI reads this before
 * it has any setting, so nothing is checked here: see scripts/release-check.ts.
 */
export default function appConfig({ config }: ConfigContext): ExpoConfig {
  const projectId: string | undefined = config.extra?.eas?.projectId;
  return {
    ...config,
    ...app,
    // The app looks for updates itself, so that it can ask before it restarts.
    updates:
      projectId && !facesDevBackend
        ? { url: `https://u.expo.dev/${projectId}`, checkAutomatically: 'ON_ERROR_RECOVERY' }
        : { enabled: false },
  };
}

import { randomUUID } from 'node:crypto';

import { PLACES } from '../../../dev-backend/seed/places';
import type { Device } from './device';
import { EventEmitter, SharedObject } from './expo-objects';
import { fetchModule } from './fetch-module';
import type { Network } from './network';
import { stub } from './stub';

const FINGERPRINT = 1;

/** Installed, but nothing depends on what they return. */
const INERT = [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoClipboard',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
  'ExpoRouter',
  'ExpoSplashScreen',
  'ExpoTopicSubscriptionModule',
  'ExpoWebBrowser',
  'ExponentImagePicker',
];

const granted = async () => ({ granted: true, status: 'granted', canAskAgain: true });

export const pushResponse = (data: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { request: { identifier: '1', content: { dataString: JSON.stringify(data) } } },
});

function videoModule({ loadedVideos }: Device) {
  class VideoPlayer extends SharedObject {
    constructor(source: { uri: string } | null) {
      super();
      if (source) loadedVideos.push(source.uri);
    }
    play() {}
    pause() {}
  }
  return { VideoPlayer, VideoThumbnail: class {} };
}

/** The only file that the app reads by itself is the map's library, which no web view runs here. */
function fileSystemModule() {
  class FileSystemFile extends SharedObject {
    validatePath() {}
    async text() {
      return '/* a file */';
    }
  }
  return {
    FileSystemFile,
    FileSystemDirectory: class {},
    FileSystemUploadTask: class {},
    FileSystemDownloadTask: class {},
  };
}

/** `globalThis.expo` of a phone with a fingerprint reader, on which everything is permitted. */
export function expoGlobal(device: Device, network: Network) {
  const { disk, intent, manifest } = device;
  let launchPush = intent.push && pushResponse(intent.push);

  const modules: Record<string, object> = {
    ...Object.fromEntries(INERT.map((name) => [name, {}])),
    ExpoApplication: { applicationId: 'mn.velmora.app' },
    ExpoAsset: { downloadAsync: async (name: string) => `file:///cache/${name}` },
    ExpoCamera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    ExpoDevice: { isDevice: true },
    ExpoFetchModule: fetchModule(network),
    ExpoImage: { Image: class {} },
    ExpoLinking: { getLinkingURL: () => intent.link ?? null },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [FINGERPRINT],
      authenticateAsync: async () => ({ success: true }),
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: granted,
      getCurrentPositionAsync: async () => ({
        coords: { latitude: PLACES.square.lat, longitude: PLACES.square.lng },
      }),
    },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => launchPush,
      clearLastNotificationResponse: () => (launchPush = undefined),
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'device-token' },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => disk.secureStore.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => disk.secureStore.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => disk.secureStore.delete(key),
    },
    ExpoUpdates: {
      isEnabled: false,
      initialContext: {},
      localAssets: {},
      manifest: null,
      manifestString: null,
      commitTime: null,
      updateId: null,
    },
    ExpoVideo: videoModule(device),
    ExponentConstants: { executionEnvironment: 'bare', manifest: JSON.stringify(manifest) },
    FileSystem: fileSystemModule(),
    NotificationsServerRegistrationModule: { getInstallationIdAsync: async () => randomUUID() },
  };

  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [
        name,
        stub(Object.assign(new EventEmitter(), module, { __expo_module_name__: name })),
      ]),
    ),
  };
}

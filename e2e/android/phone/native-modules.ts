import type { Device } from './device';
import type { Runtime } from './runtime';
import { SCREEN } from './screen';
import { stub } from './stub';

/** Installed, but nothing depends on what they return. */
const INERT = [
  'DialogManagerAndroid',
  'ImageLoader',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCWebViewModule',
  'RNSModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'ShareModule',
  'SoundManager',
  'WebSocketModule',
];

type Reply<Value> = (value: Value) => void;

const withConstants = (constants: object) => ({ ...constants, getConstants: () => constants });

function asyncStorageModule(runtime: Runtime, storage: Map<string, string>) {
  type Done = (error: null, result?: unknown) => void;
  const reply = (done: Done, result?: unknown) => runtime.later(() => done(null, result));

  return {
    getAllKeys: (done: Done) => reply(done, [...storage.keys()]),
    multiGet(keys: string[], done: Done) {
      const entries = keys.map((key) => [key, storage.get(key) ?? null]);
      reply(done, entries);
    },
    multiSet(entries: [string, string][], done: Done) {
      entries.forEach(([key, value]) => storage.set(key, value));
      reply(done);
    },
    multiRemove(keys: string[], done: Done) {
      keys.forEach((key) => storage.delete(key));
      reply(done);
    },
  };
}

/** React Native's own native modules and its libraries', with `larger` ones that have their own file. */
export function nativeModules(runtime: Runtime, device: Device, larger: Record<string, object>) {
  const { width, height, scale, fontScale, insets } = SCREEN;
  const metrics = { width, height, scale, fontScale };

  const modules: Record<string, object> = {
    ...Object.fromEntries(INERT.map((name) => [name, withConstants({})])),
    ...larger,
    AccessibilityInfo: {
      isReduceMotionEnabled: (reply: Reply<boolean>) => reply(false),
      isTouchExplorationEnabled: (reply: Reply<boolean>) => reply(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: withConstants({ initialAppState: 'active' }),
    BlobModule: withConstants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => (device.exited = true) },
    DeviceInfo: withConstants({ Dimensions: { window: metrics, screen: metrics } }),
    ExceptionsManager: {
      // One that is not fatal also goes to the log, and is reported from there.
      reportException: ({ message, isFatal }: { message: string; isFatal: boolean }) =>
        isFatal && runtime.report(`Fatal: ${message}`),
    },
    I18nManager: withConstants({ isRTL: false, localeIdentifier: 'mn_MN' }),
    IntentAndroid: { getInitialURL: async () => device.intent.link ?? null },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (callback: Reply<IdleDeadline>) =>
        runtime.later(() => callback({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: runtime.clock.cancel,
    },
    NativeMicrotasksCxx: {
      queueMicrotask: (callback: () => void) => queueMicrotask(() => runtime.enter(callback)),
    },
    PlatformConstants: withConstants({
      Version: 35,
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    }),
    RNCAsyncStorage: asyncStorageModule(runtime, device.disk.storage),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
    }),
    RNGestureHandlerModule: { install: () => true },
    SourceCode: withConstants({ scriptURL: 'assets://index.android.bundle' }),
    StatusBarManager: withConstants({ HEIGHT: insets.top }),
  };

  return Object.fromEntries(Object.entries(modules).map(([name, module]) => [name, stub(module)]));
}

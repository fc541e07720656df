import { createAnimations } from './animations';
import type { Bundle } from './bundle';
import type { Device } from './device';
import { expoGlobal } from './expo-modules';
import type { Layout } from './layout';
import { nativeModules } from './native-modules';
import { Network } from './network';
import { Renderer } from './renderer';
import { Runtime } from './runtime';
import { stub } from './stub';
import { xhrModule } from './xhr-module';

/** What all phones of one worker share. */
export interface Installation {
  bundle: Bundle;
  manifest: object;
  layout: Layout;
  backendPort: number;
}

/** Starts the bundle in a context of its own, with a stand-in for everything native. */
export function startApp({ bundle, layout, backendPort }: Installation, device: Device) {
  const runtime = new Runtime(bundle);
  const network = new Network(runtime, backendPort);
  const renderer = new Renderer(runtime, layout);
  const animations = createAnimations(runtime);
  const expo = expoGlobal(device, network);

  runtime.define({
    expo,
    nativeFabricUIManager: stub(renderer.uiManager),
    nativeModuleProxy: nativeModules(runtime, device, {
      NativeAnimatedModule: animations.module,
      NativeDOMCxx: renderer.dom,
      Networking: xhrModule(runtime, network),
    }),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
  });
  runtime.start();

  return {
    device,
    runtime,
    network,
    renderer,
    animations,
    expoModules: expo.modules,
    kill() {
      runtime.stop();
      network.disconnect();
    },
  };
}

export type AppProcess = ReturnType<typeof startApp>;

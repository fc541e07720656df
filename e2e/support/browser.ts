import type { BrowserContextOptions, LaunchOptions } from '@playwright/test';

import { config } from '../../dev-backend/engine/config';
import { PLACES } from '../../dev-backend/seed/places';
import { findChromium } from '../../scripts/find-chromium';

/** A phone on the central square, which has allowed everything that the app may ask for. */
export const PHONE = {
  viewport: { width: 360, height: 800 },
  locale: 'mn-MN',
  timezoneId: 'Asia/Ulaanbaatar',
  geolocation: { latitude: PLACES.square.lat, longitude: PLACES.square.lng },
  permissions: ['geolocation', 'camera', 'clipboard-read', 'clipboard-write'],
  reducedMotion: 'reduce',
} satisfies BrowserContextOptions;

/**
 * Every bundle names the same dev backend address. This browser finds its own backend there, and
 * can resolve nothing outside the machine.
 */
export function launchOptions(backendPort: number, cameraFile: string): LaunchOptions {
  const backend = `MAP ${new URL(config.origin).host} 127.0.0.1:${backendPort}`;
  return {
    executablePath: findChromium(),
    args: [
      `--host-resolver-rules=${backend}, MAP * ~NOTFOUND, EXCLUDE localhost`,
      '--no-proxy-server',
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${cameraFile}`,
      // The map needs WebGL, also on a machine without a graphics card.
      '--enable-unsafe-swiftshader',
    ],
  };
}

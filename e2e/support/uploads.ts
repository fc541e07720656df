import { join } from 'node:path';

import { expect, type Locator } from '@playwright/test';
import { toBuffer } from 'qrcode';

import type { App } from './app';

type Files = Parameters<Locator['setInputFiles']>[0];

async function pick(trigger: Locator, files: Files) {
  const [chooser] = await Promise.all([
    trigger.page().waitForEvent('filechooser'),
    trigger.click(),
  ]);
  await chooser.setFiles(files);
}

/** Presses what opens the library, and picks a clip of four seconds. */
export const pickClip = (trigger: Locator) =>
  pick(trigger, join(__dirname, '../../dev-backend/seed/clip.mp4'));

/** Presses what opens the library, and picks several small pictures. */
export async function pickPhotos(trigger: Locator, count: number) {
  const buffer = await toBuffer('photo');
  const photo = (_: unknown, n: number) => ({ name: `${n}.png`, mimeType: 'image/png', buffer });
  await pick(trigger, Array.from({ length: count }, photo));
}

/** Waits until a picture uploaded into this folder of the media service has loaded. */
export async function seesUpload(app: App, folder: string) {
  const picture = app.page.locator(`img[src*="/${folder}/"]`).last();
  await picture.scrollIntoViewIfNeeded();
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
}

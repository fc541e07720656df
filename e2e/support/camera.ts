import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

import type { BrowserContext, Locator } from '@playwright/test';
import { create } from 'qrcode';

const SIDE = 480;
const MARGIN = 48;
const WHITE = 255;
const NO_COLOUR = 128;

/** The browser's camera: a one-frame video that it reads again and again, so it can be swapped live. */
export class Camera {
  readonly file = join(mkdtempSync(join(tmpdir(), 'velmora-camera-')), 'frame.y4m');

  constructor() {
    writeFileSync(this.file, '');
    this.clear();
  }

  /** Holds up the QR code of a text, or a picture of an element, such as another phone's code. */
  async show(subject: string | Locator) {
    this.write(typeof subject === 'string' ? drawQr(subject) : await photograph(subject));
  }

  clear() {
    this.write(Buffer.alloc(SIDE * SIDE, WHITE));
  }

  dispose() {
    rmSync(dirname(this.file), { recursive: true, force: true });
  }

  private write(brightness: Buffer) {
    const header = Buffer.from(`YUV4MPEG2 W${SIDE} H${SIDE} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
    const colour = Buffer.alloc((SIDE * SIDE) / 2, NO_COLOUR);
    // In place, because the browser keeps the file open.
    writeFileSync(this.file, Buffer.concat([header, brightness, colour]), { flag: 'r+' });
  }
}

/** The fake camera opens for anyone; this makes it heed the phone's permissions. */
export async function guardCamera(context: BrowserContext) {
  await context.addInitScript(`if (navigator.mediaDevices) {
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (constraints) => {
      const { state } = await navigator.permissions.query({ name: 'camera' });
      if (state !== 'granted') throw new DOMException('Permission denied', 'NotAllowedError');
      return open(constraints);
    };
  }`);
}

function drawQr(text: string): Buffer {
  const { modules } = create(text);
  const frame = Buffer.alloc(SIDE * SIDE, WHITE);
  const span = SIDE - 2 * MARGIN;
  const moduleAt = (pixel: number) => Math.floor((pixel * modules.size) / span);
  for (let y = 0; y < span; y += 1) {
    for (let x = 0; x < span; x += 1) {
      if (modules.get(moduleAt(y), moduleAt(x))) frame[(y + MARGIN) * SIDE + x + MARGIN] = 0;
    }
  }
  return frame;
}

async function photograph(element: Locator): Promise<Buffer> {
  const png = `data:image/png;base64,${(await element.screenshot()).toString('base64')}`;
  const brightness = await element.page().evaluate(
    async ({ source, side, margin }) => {
      const image = await createImageBitmap(await (await fetch(source)).blob());
      const scale = (side - 2 * margin) / Math.max(image.width, image.height);
      const canvas = new OffscreenCanvas(side, side).getContext('2d');
      if (!canvas) throw new Error('The browser gave no canvas.');
      canvas.fillStyle = 'white';
      canvas.fillRect(0, 0, side, side);
      canvas.drawImage(image, margin, margin, image.width * scale, image.height * scale);
      return canvas.getImageData(0, 0, side, side).data.filter((_, index) => index % 4 === 1);
    },
    { source: png, side: SIDE, margin: MARGIN },
  );
  return Buffer.from(brightness);
}

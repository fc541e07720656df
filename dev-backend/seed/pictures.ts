import { createHash } from 'node:crypto';

import { PUBLIC_PREFIX, publicUrl, putFile } from '../engine/files';

/** Sky, horizon, far hills and near hills. */
const TONES = {
  green: ['#D7F0E0', '#F6FBEF', '#8FCFA5', '#3F9A68'],
  blue: ['#CFE5FA', '#F3F9FF', '#93BDE8', '#4A83C4'],
  amber: ['#FCE3B8', '#FFF8EA', '#EFC072', '#CC8A2E'],
  coral: ['#FBD5CB', '#FFF4EE', '#F0A08C', '#D4634B'],
  violet: ['#E0D8F7', '#F8F5FF', '#B2A2E4', '#7662BE'],
} as const;

interface Scene {
  /** Stands in a white disc in the middle. */
  emoji?: string;
  /** SVG elements drawn over the landscape, on a canvas of 800 by 600. */
  art?: string;
  tone?: keyof typeof TONES;
}

/** Stores a picture under a key, such as the one a private photo's record holds. */
export function storePicture(key: string, scene: Scene = {}): string {
  putFile(key, { contentType: 'image/svg+xml', body: draw(key, scene) });
  return key;
}

/** Stores a public picture and returns its address. */
export function picture(name: string, scene?: Scene): string {
  return publicUrl(storePicture(`${PUBLIC_PREFIX}pictures/${name}.svg`, scene));
}

/** A steppe landscape whose sun and hills follow from the key. It crops well to any shape. */
export function draw(key: string, { emoji, art = '', tone = 'green' }: Scene): string {
  const [sky, horizon, far, near] = TONES[tone];
  const digest = createHash('sha256').update(key).digest();
  const pick = (index: number, range: number) => digest.readUInt8(index) % range;
  const hills = (index: number, y: number, fill: string) =>
    `<path fill="${fill}" d="M0 ${y + pick(index, 50)}C160 ${y - 70} 260 ${y - pick(index + 1, 60)} 410 ${y + 15}S660 ${y - 80} 800 ${y - pick(index + 2, 40)}V600H0Z"/>`;
  const badge = `<circle cx="400" cy="300" r="150" fill="#fff" opacity=".92"/><text x="400" y="356" font-size="160" text-anchor="middle">${emoji}</text>`;

  return `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">
<linearGradient id="sky" x2="0" y2=".7"><stop stop-color="${sky}"/><stop offset="1" stop-color="${horizon}"/></linearGradient>
<rect width="800" height="600" fill="url(#sky)"/>
<circle cx="${110 + pick(0, 2) * 500 + pick(1, 80)}" cy="${130 + pick(2, 50)}" r="54" fill="#FFD66B"/>
${hills(3, 370, far)}${hills(6, 470, near)}${art}${emoji ? badge : ''}
</svg>`;
}

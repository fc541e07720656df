import fs from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { sumBy } from '@/core/format/numbers';

import { exportApp } from '../e2e/support/bundles';
import type { Figure } from './figure';

const MOST_MB = 8.5;

export function bundleSize(): Figure[] {
  const folder = fs.mkdtempSync(join(tmpdir(), 'velmora-android-'));
  exportApp('android', folder);
  const code = join(folder, '_expo/static/js/android');
  const megabytes = sumBy(fs.readdirSync(code), (file) => fs.statSync(join(code, file)).size) / 1e6;
  fs.rmSync(folder, { recursive: true });

  return [
    {
      name: 'Android Hermes bundle',
      goal: `${MOST_MB} MB at most`,
      measured: `${megabytes.toFixed(2)} MB`,
      met: megabytes <= MOST_MB,
      basis: 'The bytecode of `expo export`; the map library (1.65 MB) ships beside it',
    },
  ];
}

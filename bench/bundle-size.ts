import { statSync } from 'node:fs';

import { codeFile, exportBuild, type Build } from './builds';
import type { Figure } from './figure';

const MOST_MB = 7;

const megabytes = (build: Build) =>
  statSync(codeFile(exportBuild(build, 'android'), 'android')).size / 1e6;

export function bundleSize(): Figure[] {
  const [app, floor] = [megabytes('app'), megabytes('floor')];
  return [
    {
      name: 'Hermes bytecode of a release, with the console',
      goal: `${MOST_MB.toFixed(1)} MB at most`,
      measured: `${app.toFixed(2)} MB (the floor: ${floor.toFixed(2)} MB)`,
      met: app <= MOST_MB,
    },
  ];
}

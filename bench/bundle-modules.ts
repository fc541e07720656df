import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

import { codeFile } from './builds';

/** Names the source file behind a position in a web bundle, where each module starts a line. */
export class BundleModules {
  private readonly lines: { offset: number; file: string }[] = [];

  constructor(exportFolder: string) {
    const script = codeFile(exportFolder, 'web');
    const map = new SourceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8')));
    let offset = 0;
    let file = '';

    for (const [line, text] of readFileSync(script, 'utf8').split('\n').entries()) {
      // A module's wrapper has no source mapping, so a column well inside the line is looked up.
      // Later lines belong to the same module.
      if (text.startsWith('__d(')) file = '';
      const origin = map.findEntry(line, Math.floor(text.length * 0.7));
      if ('originalSource' in origin && origin.generatedLine === line) {
        file = origin.originalSource ?? file;
      }
      this.lines.push({ offset, file });
      offset += text.length + 1;
    }
  }

  onLine(line: number): string {
    return this.lines[line]?.file ?? '';
  }

  at(offset: number): string {
    return this.lines.findLast((line) => line.offset <= offset)?.file ?? '';
  }
}

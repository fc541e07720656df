/** One row of the table. */
export interface Figure {
  name: string;
  goal: string;
  measured: string;
  met: boolean;
}

export function median(samples: readonly number[]): number {
  return [...samples].sort((a, b) => a - b)[Math.floor(samples.length / 2)] ?? NaN;
}

export const ms = (time: number) => `${Math.round(time).toLocaleString('en')} ms`;

export const ratio = (time: number, baseline: number) =>
  `${(time / baseline).toFixed(2)} times (${ms(time)} against ${ms(baseline)})`;

/** Measures two things alternately, so that a busy spell of the machine falls on both. */
export async function alternate<Sample>(
  runs: number,
  subject: () => Promise<Sample>,
  baseline: () => Promise<Sample>,
) {
  const subjects: Sample[] = [];
  const baselines: Sample[] = [];
  for (let run = 0; run < runs; run += 1) {
    baselines.push(await baseline());
    subjects.push(await subject());
  }
  return [subjects, baselines] as const;
}

export function markdownTable(figures: readonly Figure[]): string {
  const rows = figures.map(({ name, goal, measured, met }) => [
    name,
    goal,
    met ? measured : `**Missed:** ${measured}`,
  ]);
  return [['Figure', 'Goal', 'Measured'], ['---', '---', '---'], ...rows]
    .map((cells) => `| ${cells.join(' | ')} |`)
    .join('\n');
}

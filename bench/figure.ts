/** One row of the table. */
export interface Figure {
  name: string;
  goal: string;
  measured: string;
  met: boolean;
  /** What exactly was measured. */
  basis: string;
}

export function median(samples: readonly number[]): number {
  return [...samples].sort((a, b) => a - b)[Math.floor(samples.length / 2)] ?? NaN;
}

export const ms = (time: number) => `${Math.round(time).toLocaleString('en')} ms`;

type Timing = () => Promise<number>;

/** Times two things turn and turn about, so that a busy spell of the machine falls on both. */
export async function compare(subject: Timing, baseline: Timing, runs: number, most: number) {
  const subjectTimes = [];
  const baselineTimes = [];
  for (let run = 0; run < runs; run += 1) {
    baselineTimes.push(await baseline());
    subjectTimes.push(await subject());
  }
  const [slow, fast] = [median(subjectTimes), median(baselineTimes)];
  return {
    goal: `${most} times at most`,
    measured: `${(slow / fast).toFixed(2)} times (${ms(slow)} against ${ms(fast)})`,
    met: slow / fast <= most,
  };
}

export function markdownTable(figures: readonly Figure[]): string {
  const rows = figures.map(({ name, goal, measured, met, basis }) => [
    name,
    goal,
    met ? measured : `**Missed:** ${measured}`,
    basis,
  ]);
  return [['Figure', 'Goal', 'Measured', 'On'], ['---', '---', '---', '---'], ...rows]
    .map((cells) => `| ${cells.join(' | ')} |`)
    .join('\n');
}

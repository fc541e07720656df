import { groupDigits } from '@/core/format/numbers';

const FULL_ABOVE_PERCENT = 95;
const FILLING_FROM_PERCENT = 70;

const kilograms = (value: number) => `${groupDigits(value)} кг`;

function loadTone(percent: number) {
  if (percent > FULL_ABOVE_PERCENT) return 'red';
  return percent >= FILLING_FROM_PERCENT ? 'amber' : 'green';
}

/** How full a vehicle is: the tone, the filled share of the bar in per cent, and the figure. */
export function loadGauge(kg: number | undefined, capacityKg = 0) {
  if (kg === undefined) return { tone: 'green', fill: 0, figure: '…' } as const;
  const percent = capacityKg > 0 ? (kg * 100) / capacityKg : 0;
  const share = capacityKg ? ` / ${kilograms(capacityKg)}  ·  ${Math.round(percent)}%` : '';
  return {
    tone: loadTone(percent),
    fill: Math.min(percent, 100),
    figure: kilograms(Math.round(kg)) + share,
  } as const;
}

/** What driving a route costs, and what that leaves of the load's value; it may be a loss. */
export function routeBalance(km: number, costPerKmMnt: number, valueMnt: number) {
  const costMnt = Math.round(km * costPerKmMnt);
  return { costMnt, leftMnt: valueMnt - costMnt };
}

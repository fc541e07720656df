import { clockTime } from '@/core/format/calendar';
import { fmtShortDate } from '@/core/format/dates';
import { commaJoined, dotted } from '@/core/format/join';

import { qtyLabel } from './items';
import type { HandinLine, School } from './records';

/** "Улаанбаатар, Сүхбаатар, 7-р хороо" */
export function placeLine(place: Pick<School, 'aimagName' | 'districtName' | 'khoroo'>): string {
  return commaJoined(
    place.aimagName,
    place.districtName,
    place.khoroo && `${place.khoroo}-р хороо`,
  );
}

/** "3 сарын 5, 09:07", in either language; empty without a date. */
export function timeLabel(date: Date | undefined): string {
  return date ? `${fmtShortDate(date)}, ${clockTime(date)}` : '';
}

/** "Цаас · 2.5 кг, Батарей · 4 ширхэг" */
export function linesLabel(lines: readonly HandinLine[]): string {
  return commaJoined(...lines.map((line) => dotted(line.name, qtyLabel(line))));
}

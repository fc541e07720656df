import { DAY_MS } from '@/core/format/calendar';
import { sumBy } from '@/core/format/numbers';
import { groupBy } from '@/core/grouping';

import { placeLine } from './labels';
import type { CollectionSession, HandinLine } from './records';

export const REPORT_PERIODS = [
  { id: '7', label: '7 хоног', days: 7 },
  { id: '30', label: '30 хоног', days: 30 },
  { id: '90', label: '3 сар', days: 90 },
  { id: 'all', label: 'Бүх хугацаа', days: Infinity },
] as const;

/** Null lets everything through. */
export interface ReportFilter {
  period: (typeof REPORT_PERIODS)[number];
  district: string | null;
  schoolId: string | null;
  itemId: string | null;
}

export const INITIAL_REPORT_FILTER: ReportFilter = {
  period: REPORT_PERIODS[1],
  district: null,
  schoolId: null,
  itemId: null,
};

export type Report = ReturnType<typeof buildReport>;

type Sessions = readonly CollectionSession[];

const districtOf = (session: CollectionSession) => session.districtKey || session.districtName;

const inDistrict = (sessions: Sessions, district: string | null) =>
  sessions.filter((session) => !district || districtOf(session) === district);

/** The rows under each key, in the order in which the keys are first met. */
function grouped<Row>(rows: readonly Row[], keyOf: (row: Row) => string) {
  return [...groupBy(rows, keyOf)].map(([id, group]) => ({ id, first: group[0], rows: group }));
}

const largestFirst = (a: { amountMnt: number }, b: { amountMnt: number }) =>
  b.amountMnt - a.amountMnt;

/** The districts of all sessions, whatever the period, and the schools of the chosen one. */
export function placeOptions(sessions: Sessions, district: string | null) {
  return {
    districts: grouped(sessions.filter(districtOf), districtOf).map(({ id, first }) => ({
      id,
      label: first.districtName,
    })),
    schools: grouped(inDistrict(sessions, district), (session) => session.schoolId)
      .filter(({ id }) => id)
      .map(({ id, first }) => ({ id, label: first.schoolName })),
  };
}

/** Sums the running totals of the sessions that pass. A chosen item narrows the cash only. */
export function buildReport(sessions: Sessions, filter: ReportFilter, now: number) {
  const { period, district, schoolId, itemId } = filter;
  const cutoff = now - period.days * DAY_MS;

  const linesOf = (session: CollectionSession): (HandinLine & { id: string })[] =>
    Object.entries(session.itemTotals)
      .filter(([id]) => !itemId || id === itemId)
      .map(([id, line]) => ({ ...line, id }));
  const cashOf = (session: CollectionSession) =>
    itemId ? sumBy(linesOf(session), (line) => line.amountMnt) : session.totalAmountMnt;

  const kept = inDistrict(sessions, district).filter(
    (session) =>
      (session.startedAt?.getTime() || Infinity) >= cutoff &&
      (!schoolId || session.schoolId === schoolId) &&
      (!itemId || linesOf(session).length > 0),
  );

  return {
    cash: sumBy(kept, cashOf),
    handins: sumBy(kept, (session) => session.handinCount),
    children: sumBy(kept, (session) => session.childCount),
    points: sumBy(kept, (session) => session.totalPoints),
    sessions: kept.filter((session) => session.handinCount > 0).length,
    items: grouped(kept.flatMap(linesOf), (line) => line.id)
      .map(({ first, rows }) => ({
        ...first,
        qty: sumBy(rows, (line) => line.qty),
        amountMnt: sumBy(rows, (line) => line.amountMnt),
      }))
      .sort(largestFirst),
    schools: grouped(kept, (session) => session.schoolId)
      .map(({ id, first, rows }) => ({
        id,
        name: first.schoolName,
        place: placeLine({ ...first, aimagName: '' }),
        amountMnt: sumBy(rows, cashOf),
        handins: sumBy(rows, (session) => session.handinCount),
      }))
      .sort(largestFirst),
  };
}

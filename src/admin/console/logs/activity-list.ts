import { newestFirst } from '@/core/format/calendar';

import type { ActivityRow, ActivitySource } from './activity-rows';

export interface SourceLoad {
  rows: readonly ActivityRow[];
  failed: boolean;
}

export type SourceLoads = Record<ActivitySource, SourceLoad>;

export type LogTab = 'all' | ActivitySource;

export const LOG_FILTER_TABS: { value: LogTab; label: string }[] = [
  { value: 'all', label: 'Бүгд' },
  { value: 'audit', label: 'Админ үйлдэл' },
  { value: 'txn', label: 'Гүйлгээ' },
  { value: 'settle', label: 'Тооцоо' },
  { value: 'payout', label: 'Төлбөр' },
  { value: 'dispute', label: 'Маргаан' },
];

const ONE_SHOT_SOURCES = ['txn', 'settle', 'payout', 'dispute'] as const;

const shownOn = (tab: LogTab, sources: ActivitySource[]) =>
  sources.filter((source) => tab === 'all' || tab === source);

/** A tab's rows, newest first. Of rows with the same time, the audit entry leads. */
export function rowsOn(tab: LogTab, loads: SourceLoads): ActivityRow[] {
  return shownOn(tab, ['audit', ...ONE_SHOT_SOURCES])
    .flatMap((source) => loads[source].rows)
    .sort(newestFirst((row) => row.ms));
}

export function failuresOn(tab: LogTab, loads: SourceLoads): ActivitySource[] {
  return shownOn(tab, [...ONE_SHOT_SOURCES, 'audit']).filter((source) => loads[source].failed);
}

export function isLoadingOn(
  tab: LogTab,
  { auditLoading, busy }: { auditLoading: boolean; busy: boolean },
) {
  if (tab === 'all') return auditLoading || busy;
  return tab === 'audit' ? auditLoading : busy;
}

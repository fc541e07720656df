import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import {
  AdminListScreen,
  AppBarAction,
  CardLoader,
  EmptyNote,
  OptionChips,
  TEXT,
  useMatches,
  useSearch,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconList, IconRefresh, NoteBlock } from '@/design-system';

import { failuresOn, isLoadingOn, LOG_FILTER_TABS, rowsOn, type LogTab } from './activity-list';
import type { ActivityRow } from './activity-rows';
import { LOG_SOURCE_META, LogRow } from './log-row';
import { useActivitySources } from './queries';

const searchTexts = (row: ActivityRow) => [
  row.title,
  row.detail,
  LOG_SOURCE_META[row.source].label,
];

export function LogsAdmin() {
  const t = useT();
  const [tab, setTab] = useState<LogTab>('all');
  const search = useSearch(t('Үйлдэл, нэр, төрлөөр хайх…'));
  const { sources, refresh, ...progress } = useActivitySources();

  const tabRows = useMemo(() => rowsOn(tab, sources), [tab, sources]);
  const rows = useMatches(tabRows, search, searchTexts);
  const failures = failuresOn(tab, sources);

  function placeholder() {
    if (isLoadingOn(tab, progress)) return <CardLoader />;
    // A failure's note already says why there are no rows.
    if (failures.length > 0) return null;
    return (
      <EmptyNote icon={IconList} detail={t('Сонгосон төрөлд тохирох түүх олдсонгүй.')}>
        {t('Бичлэг алга байна')}
      </EmptyNote>
    );
  }

  return (
    <AdminListScreen
      title={t('Логууд')}
      subtitle={t('Бүх үйл ажиллагааны түүх')}
      search={search}
      actions={
        <AppBarAction
          icon={IconRefresh}
          label={t('Дахин ачаалах')}
          disabled={progress.busy}
          onPress={refresh}
        />
      }
      header={
        <>
          <OptionChips scroll options={LOG_FILTER_TABS} value={tab} onChange={setTab} />
          {failures.map((source) => (
            <NoteBlock key={source} tone="amber" icon={IconAlertTriangle}>
              {`${t(LOG_SOURCE_META[source].label)}: ${t('ачаалж чадсангүй')}`}
            </NoteBlock>
          ))}
        </>
      }
      rows={rows}
      keyOf={(row) => row.key}
      renderRow={(row) => <LogRow row={row} />}
      empty={placeholder()}
      footer={
        rows.length > 0 ? (
          <Text style={[TEXT.hint, styles.count]}>
            {`${rows.length} ${t('бичлэг харагдаж байна')}`}
          </Text>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  count: { textAlign: 'right' },
});

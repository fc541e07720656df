import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  AdminListScreen,
  AppBarAction,
  CardLoader,
  OptionChips,
  TEXT,
  useMatches,
  useSearch,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconList, IconRefresh, NoteBlock } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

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
    return failures.length === 0 ? <NoRecords /> : null;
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

function NoRecords() {
  const t = useT();

  return (
    <View style={styles.state}>
      <IconList size={26} color={TOKENS.inkSubtle} />
      <Text style={TEXT.rowTitle}>{t('Бичлэг алга байна')}</Text>
      <Text style={[TEXT.label, styles.centred]}>
        {t('Сонгосон төрөлд тохирох түүх олдсонгүй.')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 6, padding: SP.xxl },
  centred: { textAlign: 'center' },
  count: { textAlign: 'right' },
});

import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, TEXT } from '@/admin/kit';
import { dottedDateTime } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { fieldLabel } from './field-label';
import type { ConfigChange, SettingsVersion } from './records';

interface VersionRowProps {
  version: SettingsVersion;
  /** The newest version, which is the one in force. */
  current: boolean;
  expanded: boolean;
  restorable: boolean;
  onToggle: () => void;
  onRestore: () => void;
}

export function VersionRow({
  version,
  current,
  expanded,
  restorable,
  onToggle,
  onRestore,
}: VersionRowProps) {
  const t = useT();
  const {
    createdAt,
    label = t('Хадгалсан'),
    byName,
    changes,
    changeCount = 0,
    fieldCount = 0,
  } = version;
  const date = dottedDateTime(createdAt);

  return (
    <View role="listitem" style={[styles.row, !current && styles.divided]}>
      <HStack gap={SP.md}>
        <View style={styles.lines}>
          <Text style={TEXT.rowTitle}>{date}</Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {byName ? `${label} · ${byName}` : label}
          </Text>
          {changes ? (
            <Tap aria-expanded={expanded} hitSlop={6} onPress={onToggle} style={styles.count}>
              <Text
                style={TEXT.link}
              >{`${expanded ? '▾' : '▸'} ${changeCount} ${t('өөрчлөлт', changeCount)}`}</Text>
            </Tap>
          ) : (
            <Text style={TEXT.hint}>{`${fieldCount} ${t('утга', fieldCount)}`}</Text>
          )}
        </View>
        {current ? (
          <StatusPill tone="green" dot style={styles.pill}>
            {t('Одоогийн')}
          </StatusPill>
        ) : (
          <AdminBtn
            tone="ghost"
            size="sm"
            label={`${t('Сэргээх')}: ${date}`}
            disabled={!restorable}
            onPress={onRestore}
          >
            {t('Сэргээх')}
          </AdminBtn>
        )}
      </HStack>
      {expanded && changes ? (
        <Changes changes={changes} unlisted={changeCount - changes.length} />
      ) : null}
    </View>
  );
}

function Changes({ changes, unlisted }: { changes: ConfigChange[]; unlisted: number }) {
  const t = useT();

  return (
    <View style={styles.changes}>
      {changes.length === 0 ? <Text style={TEXT.meta}>{t('Өөрчлөгдсөн утга алга.')}</Text> : null}
      {changes.map(({ path, from, to }, index) => (
        <View key={index}>
          <Text style={TEXT.meta}>{t(fieldLabel(path))}</Text>
          <Text style={TEXT.body}>{`${from || '—'} → ${to || '—'}`}</Text>
        </View>
      ))}
      {unlisted > 0 ? (
        <Text style={TEXT.hint}>{`… +${unlisted} ${t('өөрчлөлт', unlisted)}`}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SP.sm, paddingVertical: 10 },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  lines: { flex: 1, gap: 3 },
  count: { alignSelf: 'flex-start' },
  pill: { alignSelf: 'center' },
  changes: { gap: SP.sm, padding: SP.md, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg },
});

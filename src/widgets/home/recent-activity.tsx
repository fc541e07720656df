import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { useMyHistory } from '@/domain/settlement/queries';

import { ActivityRow } from './activity-row';
import { LinkedHeader } from './linked-header';

interface RecentActivityProps {
  role: 'user' | 'org' | 'ctr';
  limit?: number;
}

/** The account's latest settlements, where every press opens the full history. */
export function RecentActivity({ role, limit = 3 }: RecentActivityProps) {
  const t = useT();
  const { go } = useNav();
  const { rows, loading, error } = useMyHistory({ limit });
  const { byId } = useMaterialMap();
  const history = `/${role}/history`;

  function emptyText() {
    if (loading) return t('Уншиж байна…');
    if (error) return t('Үйл ажиллагааг уншиж чадсангүй.');
    return role === 'ctr'
      ? t('Хүлээн авсан дахивар энд харагдана.')
      : t('Тушаасан дахивар тань энд харагдана.');
  }

  return (
    <View>
      <LinkedHeader title={t('Сүүлийн үйл ажиллагаа')} label={t('Бүгд')} href={history} />
      <View testID="home-activity">
        <Card style={styles.card}>
          {rows.map((row, index) => (
            <ActivityRow
              key={`${row.kind}-${row.id}`}
              row={row}
              first={index === 0}
              material={row.materialId ? byId.get(row.materialId) : undefined}
              onPress={() => go(history)}
            />
          ))}
          {rows.length === 0 ? <Text style={styles.empty}>{emptyText()}</Text> : null}
        </Card>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: SP.xl, paddingVertical: 2, paddingHorizontal: 12 },
  empty: { ...TYPE.muted, paddingVertical: 20, textAlign: 'center' },
});

import { StyleSheet, Text, View } from 'react-native';

import { dottedDate } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import { IconBadge, IconRecycle, Tap } from '@/design-system';
import { font, RADIUS, TOKENS, TONES, TYPE } from '@/design-system/theme';
import type { Material } from '@/domain/materials/records';
import type { HistoryRow } from '@/domain/settlement/history';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { activityLook } from './activity-look';

const ART_SIZE = 42;

interface ActivityRowProps {
  row: HistoryRow;
  first: boolean;
  material: Material | undefined;
  onPress: () => void;
}

/** One settlement on a home's activity card. */
export function ActivityRow({ row, first, material, onPress }: ActivityRowProps) {
  const { amount, amountColor, remark } = activityLook(row, useT());

  return (
    <Tap onPress={onPress} pressedOpacity={0.7} style={[styles.row, !first && styles.ruled]}>
      {material ? (
        <MaterialIcon material={material} size={ART_SIZE} />
      ) : (
        <IconBadge
          icon={IconRecycle}
          accent={TONES.brand}
          size={ART_SIZE}
          iconSize={20}
          radius={RADIUS.md}
        />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TYPE.strongSm}>
          {row.itemsSummary}
        </Text>
        <Text numberOfLines={1} style={[TYPE.strongXs, { color: amountColor }]}>
          {amount}
          {remark ? (
            <Text style={font(12, remark.weight, remark.color)}>{`  ·  ${remark.text}`}</Text>
          ) : null}
        </Text>
      </View>
      {row.createdAt ? <Text style={styles.date}>{dottedDate(row.createdAt)}</Text> : null}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  texts: { flex: 1, gap: 3 },
  date: { ...TYPE.hintSm, fontVariant: ['tabular-nums'] },
});

import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ListRow, TEXT } from '@/admin/kit';
import { commaJoined, dotted, spaced } from '@/core/format/join';
import { isEn } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { qtyLabel } from '@/domain/school/items';
import type { ChildHandin } from '@/domain/school/records';
import { HandinAmount } from '@/widgets/school/handin-summary';
import { schoolStyles } from '@/widgets/school/styles';

interface HandinRowProps {
  handin: ChildHandin;
  onVoid: (handin: ChildHandin) => void;
}

export const HandinRow = memo(function HandinRow({ handin, onVoid }: HandinRowProps) {
  const t = useT();
  const { childName, childCode, schoolName, lines, status, voidReason } = handin;
  const voided = status === 'voided';

  return (
    <ListRow>
      <HStack gap={SP.md} align="flex-start">
        <View style={schoolStyles.column}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {childName || t('Нэргүй')}
          </Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {dotted(childCode, schoolName)}
          </Text>
          <Text numberOfLines={2} style={TEXT.meta}>
            {commaJoined(...lines.map((line) => spaced(line.name, qtyLabel(line))))}
          </Text>
          {voided ? (
            <Text numberOfLines={2} style={TEXT.error}>
              {voidReason ? `${t('Хүчингүй')}: ${voidReason}` : t('Хүчингүй')}
            </Text>
          ) : null}
        </View>
        <View style={styles.end}>
          <HandinAmount handin={handin} voidedColor={TOKENS.inkMuted} />
          {voided ? null : (
            <AdminBtn tone="red" size="sm" onPress={() => onVoid(handin)}>
              {/* Mongolian uses one word for "void" and "voided"; its English entry is the status. */}
              {t(isEn(t) ? 'Хүчингүй болгох' : 'Хүчингүй')}
            </AdminBtn>
          )}
        </View>
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  end: { alignItems: 'flex-end', gap: 6 },
});

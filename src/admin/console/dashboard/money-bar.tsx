import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { Dot, HStack } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

/** Money in against money out. With neither, the bar is all coral. */
export function MoneyBar({ inbound, outbound }: { inbound: number; outbound: number }) {
  const t = useT();
  const share = (inbound / Math.max(inbound + outbound, 1)) * 100;

  return (
    <View style={styles.block}>
      <View style={styles.bar}>
        <View style={[styles.inbound, { width: `${share}%` }]} />
      </View>
      <HStack justify="space-between">
        <HStack gap={5}>
          <Dot size={7} color={TOKENS.green} />
          <Text style={TEXT.meta}>{t('Орлого')}</Text>
        </HStack>
        <HStack gap={5}>
          <Text style={TEXT.meta}>{t('Зарлага')}</Text>
          <Dot size={7} color={TOKENS.coral} />
        </HStack>
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  bar: { height: 8, overflow: 'hidden', borderRadius: RADIUS.pill, backgroundColor: TOKENS.coral },
  inbound: { height: '100%', backgroundColor: TOKENS.green },
});

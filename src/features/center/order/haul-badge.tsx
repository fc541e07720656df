import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconTruck } from '@/design-system';
import { RADIUS, SP, SPEND_ACCENT, TYPE } from '@/design-system/theme';

/** Marks a paid waste haul among orders for recyclables. */
export function HaulBadge() {
  const t = useT();

  return (
    <HStack gap={SP.xs} style={styles.badge}>
      <IconTruck size={12} color={SPEND_ACCENT.fg} />
      <Text numberOfLines={1} style={styles.label}>
        {t('Хог ачуулах')}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: SPEND_ACCENT.soft,
  },
  label: { ...TYPE.tagXs, color: SPEND_ACCENT.fg },
});

import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { font, RADIUS, TOKENS, type Accent } from '@/design-system/theme';

/** Source texts, each behind a round badge with its number. */
export function NumberedList({ items, accent }: { items: readonly string[]; accent: Accent }) {
  const t = useT();

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <HStack key={item} align="flex-start" gap={10}>
          <View style={[styles.badge, { backgroundColor: accent.soft }]}>
            <Text style={font(12, '700', accent.fg)}>{index + 1}</Text>
          </View>
          <Text style={styles.text}>{t(item)}</Text>
        </HStack>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  badge: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
  text: font(13.5, '400', TOKENS.ink, { flex: 1, paddingTop: 2, lineHeight: 20 }),
});

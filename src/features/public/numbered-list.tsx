import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, NumberDisc } from '@/design-system';
import { TOKENS, TYPE, type Accent } from '@/design-system/theme';

/** Source texts, each behind a round badge with its number. */
export function NumberedList({ items, accent }: { items: readonly string[]; accent: Accent }) {
  const t = useT();

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <HStack key={item} align="flex-start" gap={10}>
          <NumberDisc color={accent.fg} fill={accent.soft}>
            {index + 1}
          </NumberDisc>
          <Text style={styles.text}>{t(item)}</Text>
        </HStack>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  text: { ...TYPE.proseLg, color: TOKENS.ink, flex: 1, paddingTop: 2 },
});

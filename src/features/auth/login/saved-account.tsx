import { StyleSheet, Text, View } from 'react-native';

import { initialsOf } from '@/core/format/initials';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Avatar, HStack } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { SavedAccountCard } from '@/domain/credentials/saved-login';

/** The account that a quick sign-in opens. */
export function SavedAccount({ card }: { card: SavedAccountCard }) {
  const t = useT();

  return (
    <HStack gap={SP.md} style={styles.card}>
      <Avatar size={48} initials={initialsOf(card.name)} tone={card.tone} src={card.photoUrl} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TYPE.headingLg}>
          {card.name}
        </Text>
        <Text numberOfLines={2} style={TYPE.mutedSm}>
          {dotted(t(card.roleLabel), card.email)}
        </Text>
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 14,
    borderRadius: RADIUS.lg,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  texts: { flex: 1, gap: 2 },
});

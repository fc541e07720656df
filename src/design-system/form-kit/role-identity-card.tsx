import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';
import type { Sticker } from '@/design-system/illustrations';
import type { Accent } from '@/design-system/theme/accents';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

interface RoleIdentityCardProps {
  sticker: Sticker;
  title: string;
  sub: string;
  accent: Accent;
}

/** Names the kind of account that a sign-up page creates. */
export function RoleIdentityCard({ sticker: Art, title, sub, accent }: RoleIdentityCardProps) {
  const t = useT();

  return (
    <HStack
      gap={12}
      style={[styles.card, { backgroundColor: accent.soft, borderColor: accent.fg }]}
    >
      <Art size={52} />
      <View style={styles.texts}>
        <Text style={[styles.caption, { color: accent.fg }]}>{t('ТАНЫ СОНГОСОН БҮРТГЭЛ')}</Text>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.sub}>{sub}</Text>
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: RADIUS.lg, borderWidth: 0.5 },
  texts: { flex: 1 },
  caption: font(10.5, '700', TOKENS.ink, { marginBottom: 2, letterSpacing: 0.5 }),
  title: font(16, '700', TOKENS.ink, { letterSpacing: -0.3 }),
  sub: { ...TYPE.mutedSm, marginTop: 2, lineHeight: 17 },
});

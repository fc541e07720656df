import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, IconBadge, IconChevronRight, IconFileText, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { useUnsignedAgreement } from '@/domain/membership/queries';

/** Tells an unsigned business about the agreement without blocking anything. */
export function ContractNotice({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useT();
  const { go } = useNav();
  const role = useUnsignedAgreement();

  if (!role) return null;
  return (
    <Tap onPress={() => go('/profile/contract')} style={[styles.row, style]}>
      <IconBadge
        icon={IconFileText}
        color={TOKENS.amber}
        background={TOKENS.card}
        size={34}
        radius={RADIUS.sm}
      />
      <View style={styles.texts}>
        <Text style={styles.strong}>{t('Гэрээ баталгаажаагүй')}</Text>
        <Text style={styles.line}>
          {t(
            'Хамтын ажиллагааны гэрээнд гарын үсэг зурна уу. Одоохондоо ажиллахад хориг тавиагүй.',
          )}
        </Text>
      </View>
      <HStack gap={2}>
        <Text style={styles.strong}>{t('Үзэх')}</Text>
        <IconChevronRight size={15} color={TOKENS.amber} />
      </HStack>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.amberSoft,
  },
  texts: { flex: 1, gap: 2 },
  strong: font(13, '600', TOKENS.amber),
  line: font(12, '400', TOKENS.amber, { lineHeight: 17 }),
});

import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconBadge, IconChevronRight, IconLock, Tap } from '@/design-system';
import { fillForWhiteText, font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

/** The landing page's link to the sign-in form. */
export function SignInCard({ onPress }: { onPress: () => void }) {
  const t = useT();

  return (
    <Tap onPress={() => onPress()} pressedOpacity={0.88} style={styles.card}>
      <IconBadge
        icon={IconLock}
        size={44}
        radius={RADIUS.md}
        color={TOKENS.onBrand}
        background="rgba(255,255,255,0.18)"
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{t('Нэвтрэх')}</Text>
        <Text style={styles.sub}>
          {t('Хувь хүн, байгууллага, дахивар нөөцийн цэг — бүгд эндээс')}
        </Text>
      </View>
      <IconChevronRight size={19} color={TOKENS.onBrand} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    padding: 14,
    borderRadius: RADIUS.lg,
    backgroundColor: fillForWhiteText(TOKENS.brand),
  },
  texts: { flex: 1, gap: 2 },
  title: font(17, '700', TOKENS.onBrand),
  sub: { ...TYPE.mutedXs, color: TOKENS.onBrand, lineHeight: 16 },
});

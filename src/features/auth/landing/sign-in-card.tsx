import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconBadge, IconChevronRight, IconLock, LinkCard } from '@/design-system';
import { fillForWhiteText, font, RADIUS, TOKENS, TYPE } from '@/design-system/theme';

/** The landing page's link to the sign-in form. */
export function SignInCard({ onPress }: { onPress: () => void }) {
  const t = useT();

  return (
    <LinkCard
      title={t('Нэвтрэх')}
      sub={t('Хувь хүн, байгууллага, дахивар нөөцийн цэг — бүгд эндээс')}
      onPress={onPress}
      leading={
        <IconBadge
          icon={IconLock}
          size={44}
          radius={RADIUS.md}
          color={TOKENS.onBrand}
          background="rgba(255,255,255,0.18)"
        />
      }
      trailing={<IconChevronRight size={19} color={TOKENS.onBrand} />}
      pressedOpacity={0.88}
      titleStyle={styles.title}
      subStyle={styles.sub}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: fillForWhiteText(TOKENS.brand) },
  title: font(17, '700', TOKENS.onBrand),
  sub: { ...TYPE.mutedXs, color: TOKENS.onBrand, lineHeight: 16 },
});

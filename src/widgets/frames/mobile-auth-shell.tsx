import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Dot, HStack, IconChevronLeft, RichText, Tap } from '@/design-system';
import { font, MAX_W, TOKENS, TYPE } from '@/design-system/theme';

import { BrandBlock } from './brand-block';
import { FrameScroll } from './frame-scroll';
import { headerStyles } from './header-styles';

interface MobileAuthShellProps {
  title?: string;
  /** May hold **bold** spans. */
  subtitle?: string;
  /** A `RoleIdentityCard`, shown above the title. */
  identity?: ReactNode;
  /** A short line above the title, when there is no identity card. */
  brandSub?: string;
  /** The colour of the `brandSub` line. */
  accentBar?: string;
  footer?: ReactNode;
  children?: ReactNode;
}

function TopBar() {
  const t = useT();
  const { back } = useNav();

  return (
    <View style={[headerStyles.bar, styles.bar]}>
      <Tap
        aria-label={t('Буцах')}
        hitSlop={8}
        onPress={() => back('/signup')}
        pressedStyle={styles.pressed}
        style={headerStyles.roundButton}
      >
        <IconChevronLeft size={18} />
      </Tap>
      <BrandBlock emblemSize={38} wordSize={19} />
    </View>
  );
}

/** The frame of the sign-in, sign-up and password-recovery pages. */
export function MobileAuthShell({
  title,
  subtitle,
  identity,
  brandSub,
  accentBar = TOKENS.coral,
  footer,
  children,
}: MobileAuthShellProps) {
  const titleStyle = identity
    ? [styles.titleUnderCard, { marginBottom: subtitle ? 6 : 18 }]
    : [styles.title, { marginBottom: subtitle ? 8 : 20 }];

  return (
    <View style={styles.page}>
      <TopBar />
      <FrameScroll showsVerticalScrollIndicator={false} contentStyle={styles.content}>
        {identity ? <View style={styles.identity}>{identity}</View> : null}
        {!identity && brandSub && brandSub !== title ? (
          <HStack gap={6} style={styles.brandSub}>
            <Dot size={6} color={accentBar} />
            <Text numberOfLines={1} style={[styles.brandSubText, { color: accentBar }]}>
              {brandSub}
            </Text>
          </HStack>
        ) : null}
        {title ? (
          <Text accessibilityRole="header" style={titleStyle}>
            {title}
          </Text>
        ) : null}
        {subtitle ? <RichText style={styles.subtitle}>{subtitle}</RichText> : null}
        {children}
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </FrameScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
  bar: { gap: 8, paddingLeft: 12 },
  pressed: { backgroundColor: TOKENS.chipBg },
  content: { maxWidth: MAX_W.form, paddingTop: 16, paddingHorizontal: 20, paddingBottom: 28 },
  identity: { marginBottom: 20 },
  brandSub: { marginBottom: 12 },
  brandSubText: { ...TYPE.mediumXs, color: TOKENS.coral, flex: 1, letterSpacing: 0.2 },
  title: { ...TYPE.display, lineHeight: 38 },
  titleUnderCard: { ...TYPE.titleLg, lineHeight: 28 },
  subtitle: font(14.5, '400', TOKENS.inkMuted, { marginBottom: 24, lineHeight: 22 }),
  footer: { marginTop: 24 },
});

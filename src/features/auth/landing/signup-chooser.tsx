import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { SIGNUP_ROLES } from '@/features/auth/signup-roles';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { BannerArt } from '@/widgets/home/banner-surface';
import { HeroBanner } from '@/widgets/home/hero-banner';

import { LandingBar } from './landing-bar';
import { MenuRow } from './menu-row';
import { PublicMenu } from './public-menu';
import { SignInCard } from './sign-in-card';

const FOOTER = `© ${new Date().getFullYear()} Velmora`;

function SignupRoles() {
  const t = useT();
  const { go } = useNav();
  const { stats } = useLandingStats();

  return (
    <View style={styles.roles}>
      <View style={styles.rolesHeading}>
        <Text accessibilityRole="header" style={styles.rolesLabel}>
          {t('ШИНЭЭР БҮРТГҮҮЛЭХ')}
        </Text>
        <Text style={styles.hint}>{t('Өөртөө тохирохыг нь сонгоод бүртгэлээ үүсгэнэ үү.')}</Text>
      </View>
      {Object.entries(SIGNUP_ROLES).map(([role, { title, sub, sticker, join }]) => {
        const closed = role === 'regular' && stats.regularAccessDisabled;
        return (
          <MenuRow
            key={role}
            look="page"
            sticker={sticker}
            label={t(title)}
            sub={t(closed ? 'Түр хугацаагаар хаалттай' : sub)}
            disabled={closed}
            onPress={() => go(join)}
          />
        );
      })}
    </View>
  );
}

/** The public landing: sign in, or choose the kind of account to create. */
export function SignupChooser() {
  const t = useT();
  const { go } = useNav();
  const [menuOpen, setMenuOpen] = useState(false);

  return (
    <View style={styles.page}>
      <LandingBar onOpenMenu={() => setMenuOpen(true)} />
      <FrameScroll showsVerticalScrollIndicator={false} contentStyle={styles.content}>
        <HeroBanner
          capitals
          minHeight={148}
          title={t('Дахивар бол хаягдал биш')}
          text={t('Хуримтлуулсан лонх, цаас, төмрөө дахивар нөөцийн цэгт тушааж мөнгө аваарай.')}
          art={<BannerArt size={100} />}
        />
        <Text style={[styles.hint, styles.centred]}>
          {t('Иргэн, байгууллага, дахивар нөөцийн цэгийг холбосон нэгдсэн платформ')}
        </Text>
        <SignInCard onPress={() => go('/login')} />
        <SignupRoles />
        <Text style={styles.footer}>{FOOTER}</Text>
      </FrameScroll>
      <PublicMenu open={menuOpen} onClose={() => setMenuOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
  content: {
    flexGrow: 1,
    gap: SP.md,
    paddingTop: SP.md,
    paddingBottom: SP.lg,
    paddingHorizontal: SP.lg,
  },
  hint: { ...TYPE.mutedXs, lineHeight: 17 },
  centred: { textAlign: 'center' },
  roles: { gap: SP.sm },
  rolesHeading: { gap: 2, marginTop: SP.sm, marginLeft: 2 },
  rolesLabel: font(11.5, '700', TOKENS.ink, { letterSpacing: 0.6, textTransform: 'uppercase' }),
  footer: { ...TYPE.hintSm, marginTop: 'auto', textAlign: 'center' },
});

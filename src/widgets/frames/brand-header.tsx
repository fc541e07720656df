import { StyleSheet, Text, View } from 'react-native';

import { groupDigits } from '@/core/format/numbers';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { IconBell, IconStar, LogoEmblem, Picture, Tap } from '@/design-system';
import { font, RADIUS, roleAccent, TOKENS, TYPE } from '@/design-system/theme';
import { deriveIdentity } from '@/domain/account/identity';
import { useNotifications } from '@/domain/notifications/queries';
import { usePointsBalance } from '@/domain/wallet/queries';

import { headerStyles } from './header-styles';
import { Wordmark } from './wordmark';

/** The app bar of a role's home screen: the brand, the bell, the points and the account. */
export function BrandHeader({ role, points = true }: { role: RoleGroup; points?: boolean }) {
  return (
    <View style={[headerStyles.bar, styles.bar]}>
      <View accessible accessibilityRole="header" aria-label="Velmora" style={styles.brand}>
        <LogoEmblem size={44} />
        <Wordmark />
      </View>
      <Bell />
      {points ? <PointsPill role={role} /> : null}
      <AccountButton role={role} />
    </View>
  );
}

function Bell() {
  const t = useT();
  const { go } = useNav();
  const { unreadCount } = useNotifications();
  const label = t('Мэдэгдэл');

  return (
    <Tap
      testID="home-bell"
      aria-label={unreadCount > 0 ? `${label} (${unreadCount})` : label}
      hitSlop={6}
      pressedOpacity={0.7}
      onPress={() => go('/profile/notifications')}
      style={headerStyles.roundButton}
    >
      <IconBell size={19} color={TOKENS.brandNavy} strokeWidth={1.9} />
      {unreadCount > 0 ? (
        <View style={styles.badge}>
          <Text allowFontScaling={false} style={styles.badgeText}>
            {unreadCount > 9 ? '9+' : unreadCount}
          </Text>
        </View>
      ) : null}
    </Tap>
  );
}

function PointsPill({ role }: { role: RoleGroup }) {
  const t = useT();
  const { go } = useNav();
  const points = usePointsBalance();
  const balance = points === undefined ? '…' : groupDigits(points);

  return (
    <Tap
      testID="home-points"
      aria-label={`${t('Миний оноо')}: ${balance}`}
      hitSlop={4}
      pressedOpacity={0.7}
      onPress={() => go(`/${role}/points`)}
      style={styles.points}
    >
      <IconStar size={17} color={TOKENS.gold} fill={TOKENS.goldFill} strokeWidth={1.6} />
      <Text maxFontSizeMultiplier={1.3} style={styles.balance}>
        {balance}
      </Text>
    </Tap>
  );
}

function AccountButton({ role }: { role: RoleGroup }) {
  const t = useT();
  const { go } = useNav();
  const { initials, photoURL } = deriveIdentity(role, useUserProfile().profile);
  const accent = roleAccent(role);

  return (
    <Tap
      testID="home-avatar"
      aria-label={t('Профайл')}
      hitSlop={6}
      pressedOpacity={0.7}
      onPress={() => go('/profile')}
      style={[
        headerStyles.roundButton,
        styles.avatar,
        { backgroundColor: accent.soft, borderColor: accent.fg },
      ]}
    >
      {photoURL ? (
        <Picture uri={photoURL} style={styles.photo} />
      ) : (
        <Text maxFontSizeMultiplier={1.3} style={[styles.initials, { color: accent.fg }]}>
          {initials}
        </Text>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingLeft: 14 },
  brand: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    height: 17,
    minWidth: 17,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
    borderWidth: 1.5,
    borderColor: TOKENS.card,
    backgroundColor: TOKENS.red,
  },
  badgeText: font(9.5, '600', TOKENS.onBrand),
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 38,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
    borderColor: TOKENS.goldLine,
    backgroundColor: TOKENS.goldSoft,
  },
  balance: { ...TYPE.strong, letterSpacing: -0.3 },
  avatar: { overflow: 'hidden', borderWidth: 1 },
  photo: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
  initials: { fontSize: 14, fontWeight: '700', letterSpacing: -0.2 },
});

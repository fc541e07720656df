import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { onBackKey } from '@/core/device/back-key';
import { initialsOf } from '@/core/format/initials';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useScreenFocused } from '@/core/navigation/use-screen-focused';
import { Avatar, BarTitles, HStack, IconChevronLeft, IconMenu, Logo, Tap } from '@/design-system';
import { SIDE, SP, TYPE } from '@/design-system/theme';

import { AdminMenuDrawer } from './admin-menu-drawer';
import { AppBarAction } from './app-bar-action';
import { useOpenSection } from './use-open-section';

export interface AppBarProps {
  title: string;
  subtitle?: string;
  /** `AppBarAction`s, placed between the menu button and the avatar. */
  actions?: ReactNode;
  onBack?: () => void;
  hideBack?: boolean;
  /** A call is running whose response would be lost with the page, so the page cannot be left. */
  locked?: boolean;
}

export function AppBar({ title, subtitle, actions, onBack, hideBack, locked }: AppBarProps) {
  const t = useT();
  const { back } = useNav();
  const [menuOpen, setMenuOpen] = useState(false);

  return (
    <HStack gap={SP.sm} style={styles.bar}>
      {hideBack ? null : (
        <AppBarAction
          icon={IconChevronLeft}
          label={t('Буцах')}
          disabled={locked}
          onPress={onBack ?? back}
        />
      )}
      <Logo size={25} />
      <BarTitles
        title={title}
        subtitle={subtitle}
        titleStyle={TYPE.appBarTitle}
        subtitleStyle={styles.subtitle}
      />
      <AppBarAction
        icon={IconMenu}
        label={t('Цэс')}
        disabled={locked}
        onPress={() => setMenuOpen(true)}
      />
      {actions}
      <ProfileButton disabled={locked} />
      {locked ? <BackKeyLock /> : null}
      <AdminMenuDrawer open={menuOpen} onClose={() => setMenuOpen(false)} />
    </HStack>
  );
}

/** Swallows the system's back key, unless a link has put another page on top. */
function BackKeyLock() {
  const focused = useScreenFocused();
  useEffect(() => onBackKey(() => focused), [focused]);
  return null;
}

function ProfileButton({ disabled }: { disabled?: boolean }) {
  const t = useT();
  const { profile } = useUserProfile();
  const openSection = useOpenSection();

  return (
    <Tap
      aria-label={t('Профайл')}
      hitSlop={6}
      disabled={disabled}
      onPress={() => openSection('/admin/profile')}
    >
      <Avatar tone="coral" src={profile?.photoURL} initials={initialsOf(profile?.displayName)} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 56, paddingHorizontal: SP.md, backgroundColor: SIDE },
  subtitle: { ...TYPE.meta, color: 'rgba(255,255,255,0.55)' },
});

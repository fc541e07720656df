import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { initialsOf } from '@/core/format/initials';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { usePageHeld } from '@/core/screen-hold';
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
}

export function AppBar({ title, subtitle, actions, onBack, hideBack }: AppBarProps) {
  const t = useT();
  const { back } = useNav();
  const held = usePageHeld();
  const [menuOpen, setMenuOpen] = useState(false);

  return (
    <HStack gap={SP.sm} style={styles.bar}>
      {hideBack ? null : (
        <AppBarAction
          icon={IconChevronLeft}
          label={t('Буцах')}
          disabled={held}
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
        disabled={held}
        onPress={() => setMenuOpen(true)}
      />
      {actions}
      <ProfileButton disabled={held} />
      <AdminMenuDrawer open={menuOpen} onClose={() => setMenuOpen(false)} />
    </HStack>
  );
}

function ProfileButton({ disabled }: { disabled: boolean }) {
  const t = useT();
  const { profile } = useUserProfile();
  const openSection = useOpenSection();

  return (
    <Tap
      aria-label={t('Профайл')}
      disabled={disabled}
      hitSlop={6}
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

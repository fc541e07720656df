import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { logOut } from '@/core/session/session';
import { HStack, IconBadge, IconLogOut, IconX, ModalLayer, Tap } from '@/design-system';
import { RADIUS, SIDE, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';

import { ACard } from '../display/a-card';
import { TEXT } from '../text';
import { AppBarAction } from './app-bar-action';
import { ADMIN_NAV_GROUPS, type AdminNavItem } from './nav-groups';
import { useOpenSection } from './use-open-section';

interface AdminMenuDrawerProps {
  open: boolean;
  onClose: () => void;
}

/** The full-screen menu of every section, with the sign-out button at its end. */
export function AdminMenuDrawer({ open, onClose }: AdminMenuDrawerProps) {
  const t = useT();

  return (
    <ModalLayer visible={open} label={t('Цэс')} animation="slide" backdrop={SIDE} onClose={onClose}>
      <HStack justify="space-between" style={styles.header}>
        <Text accessibilityRole="header" style={TYPE.appBarTitle}>
          {t('Цэс')}
        </Text>
        <AppBarAction icon={IconX} label={t('Хаах')} onPress={onClose} />
      </HStack>
      <View style={styles.body}>
        <Sections onLeave={onClose} />
      </View>
    </ModalLayer>
  );
}

/** A component of its own, so that a closed menu builds none of its rows. */
function Sections({ onLeave }: { onLeave: () => void }) {
  const t = useT();
  const openSection = useOpenSection();

  function open({ href }: AdminNavItem) {
    onLeave();
    openSection(href);
  }

  function signOut() {
    onLeave();
    void logOut();
  }

  return (
    <FrameScroll contentStyle={styles.sections}>
      {ADMIN_NAV_GROUPS.map(({ label, items }) => (
        <View key={label} role="group" aria-label={t(label)} style={styles.group}>
          <Text style={TEXT.labelStrong}>{t(label)}</Text>
          <ACard pad={0}>
            {items.map((item, index) => (
              <Tap
                key={item.id}
                onPress={() => open(item)}
                style={[styles.item, index > 0 && styles.divided]}
              >
                <IconBadge
                  icon={item.icon}
                  accent={item.critical ? TONES.coral : TONES.neutral}
                  size={34}
                  radius={RADIUS.sm}
                />
                <Text style={styles.itemLabel}>{t(item.label)}</Text>
              </Tap>
            ))}
          </ACard>
        </View>
      ))}
      <Tap onPress={signOut} style={styles.signOut}>
        <IconLogOut size={17} color={TOKENS.coral} />
        <Text style={styles.signOutLabel}>{t('Гарах')}</Text>
      </Tap>
    </FrameScroll>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, paddingLeft: SP.lg, paddingRight: SP.md },
  body: { flex: 1, backgroundColor: TOKENS.bg },
  sections: { padding: SP.lg, gap: SP.lg },
  group: { gap: 6 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    paddingVertical: SP.sm,
    paddingHorizontal: SP.md,
  },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  itemLabel: { ...TYPE.body, flex: 1 },
  signOut: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.sm,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.coral,
    backgroundColor: TOKENS.coralSoft,
  },
  signOutLabel: { ...TYPE.mediumLg, color: TOKENS.coral },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { Tap } from '@/design-system/controls/tap';
import { useKeyboardRaised } from '@/design-system/sheets/keyboard-inset';
import { fillForWhiteText, MAX_W, RADIUS, roleAccent, TOKENS } from '@/design-system/theme';

import { ACTION_FOR_ROLE, TABS_FOR_ROLE, type BarItem, type TabEntry } from './role-bars';

const ROW_HEIGHT = 74;
const LABEL_LINE_HEIGHT = 13;
const MAX_FONT_SCALE = 1.2;

interface RoleTabBarProps {
  role: RoleGroup;
  /** The route of the selected tab; a hidden route or none selects nothing. */
  focusedRoute?: string;
  onTabPress: (route: string) => void;
}

/** A role's bottom bar: its tabs, with the round action button in the middle. Hidden while typing. */
export function RoleTabBar({ role, focusedRoute, onTabPress }: RoleTabBarProps) {
  const { go } = useNav();
  const { bottom } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const typing = useKeyboardRaised();
  if (typing) return null;

  const accent = roleAccent(role);
  const fill = fillForWhiteText(accent.fg);
  const tabs = TABS_FOR_ROLE[role];
  const action = ACTION_FOR_ROLE[role];
  const middle = Math.ceil(tabs.length / 2);

  const renderTab = (tab: TabEntry) => {
    const selected = tab.route === focusedRoute;
    const color = selected ? accent.fg : TOKENS.inkSubtle;
    return (
      <Slot
        key={tab.route}
        item={tab}
        color={color}
        selected={selected}
        onPress={() => onTabPress(tab.route)}
      >
        <View
          // A pill that gains its fill later loses its rounding on Android, so it is rendered anew.
          key={String(selected)}
          style={[
            styles.pill,
            { width: pillWidth(width, tabs.length + 1) },
            selected && { backgroundColor: accent.soft },
          ]}
        >
          <tab.icon size={20} color={color} strokeWidth={selected ? 2.1 : 1.8} />
        </View>
      </Slot>
    );
  };

  return (
    <View role="navigation" style={[styles.bar, { paddingBottom: bottom }]}>
      {/* Under a larger system font, the labels decide the height. */}
      <View style={[styles.row, fontScale <= 1 && { height: ROW_HEIGHT }]}>
        {tabs.slice(0, middle).map(renderTab)}
        <Slot item={action} color={fill} prominent onPress={() => go(action.href)}>
          <View style={[styles.circle, { backgroundColor: fill }]}>
            <action.icon size={24} color={TOKENS.onBrand} strokeWidth={2.4} />
          </View>
        </Slot>
        {tabs.slice(middle).map(renderTab)}
      </View>
    </View>
  );
}

function pillWidth(windowWidth: number, slots: number) {
  const slot = Math.min(windowWidth || 320, MAX_W.content) / slots;
  return Math.max(36, Math.min(56, Math.floor(slot) - 8));
}

interface SlotProps {
  item: BarItem;
  color: string;
  selected?: boolean;
  prominent?: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Slot({ item, color, selected, prominent, onPress, children }: SlotProps) {
  const t = useT();
  const { fontScale } = useWindowDimensions();
  // Always two lines, so that the icons stay level.
  const height = Math.ceil(2 * LABEL_LINE_HEIGHT * Math.min(fontScale, MAX_FONT_SCALE));

  return (
    <Tap
      aria-label={t(item.label)}
      aria-selected={selected}
      pressedOpacity={prominent ? 0.85 : 0.7}
      onPress={onPress}
      style={styles.slot}
    >
      {children}
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[styles.label, { height, color, fontWeight: selected || prominent ? '600' : '500' }]}
      >
        {t(item.short ?? item.label)}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: TOKENS.card, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_W.content,
    paddingTop: 4,
  },
  slot: { flex: 1, alignItems: 'center', gap: 3 },
  pill: { height: 30, borderRadius: RADIUS.pill, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 6px rgba(0,0,0,0.22)',
  },
  label: { fontSize: 10, lineHeight: LABEL_LINE_HEIGHT, letterSpacing: -0.1, textAlign: 'center' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { TOKENS } from '@/design-system/theme';
import { FlowTabBar } from '@/widgets/tab-bar/flow-tab-bar';

import { BrandHeader } from './brand-header';
import { FrameScroll } from './frame-scroll';
import { OfflineBanner } from './offline-banner';
import { ScreenHeader } from './screen-header';
import type { BodyScrollOptions } from './use-body-scroll';

interface HeaderProps {
  role: RoleGroup;
  title?: string;
  /** An inner header with the title and a back button. */
  showBack?: boolean;
  /** The brand header of a home screen. */
  showHeader?: boolean;
  onBack?: () => void;
}

interface ShellProps extends HeaderProps, Omit<BodyScrollOptions, 'accentRole'> {
  /** The children fill the body and scroll themselves, as a map or a `FrameList` does. */
  fillBody?: boolean;
  /** Keeps the role's bar in view on a screen pushed above the tabs. */
  tabBar?: boolean;
  children?: ReactNode;
}

/** The frame of a role's screens: header, offline banner, scrolling body and tab bar. */
export function Shell({
  role,
  title,
  showBack,
  showHeader,
  onBack,
  fillBody,
  tabBar,
  children,
  ...scroll
}: ShellProps) {
  return (
    <View style={styles.frame}>
      <Header
        role={role}
        title={title}
        showBack={showBack}
        showHeader={showHeader}
        onBack={onBack}
      />
      <OfflineBanner />
      {fillBody ? (
        <View style={styles.fill}>{children}</View>
      ) : (
        <FrameScroll accentRole={role} {...scroll}>
          {children}
        </FrameScroll>
      )}
      {tabBar ? <FlowTabBar role={role} /> : null}
    </View>
  );
}

/** `Shell` for the screens of a buying point. */
export function CtrShell(props: Omit<ShellProps, 'role'>) {
  return <Shell role="ctr" {...props} />;
}

function Header({ role, title = '', showBack, showHeader, onBack }: HeaderProps) {
  const { back } = useNav();
  if (showBack) return <ScreenHeader role={role} title={title} onBack={onBack ?? back} />;
  return showHeader ? <BrandHeader role={role} points={role !== 'collector'} /> : null;
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: TOKENS.bg },
  fill: { flex: 1 },
});

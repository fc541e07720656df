import { useSegments } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TABS_ROUTE, type RoleGroup } from '@/core/navigation/role-groups';
import { ErrorNote, useBottomInset } from '@/design-system';
import { MAX_W, SP, TOKENS } from '@/design-system/theme';

import { FrameScroll } from './frame-scroll';
import { Shell } from './shell';

interface ActionFrameProps {
  role: RoleGroup;
  title: string;
  /** By default the previous screen. */
  onBack?: () => void;
  tabBar?: boolean;
  /** Pinned above the buttons, so that it is seen however far the body has scrolled. */
  error?: string | null;
  /** The buttons of the bottom bar. */
  actions?: ReactNode;
  children: ReactNode;
}

/** The frame of a task: a scrolling body over a bar of buttons. */
export function ActionFrame({ error, actions, children, ...shell }: ActionFrameProps) {
  const bottom = useBottomInset();
  const segments: readonly string[] = useSegments();
  const atScreenEdge = !shell.tabBar && !segments.includes(TABS_ROUTE);

  return (
    <Shell {...shell} showBack fillBody>
      <FrameScroll accentRole={shell.role} contentStyle={styles.body}>
        {children}
      </FrameScroll>
      {error || actions ? (
        <View style={[styles.bar, atScreenEdge && { paddingBottom: bottom }]}>
          <View style={styles.actions}>
            <ErrorNote>{error}</ErrorNote>
            {actions}
          </View>
        </View>
      ) : null}
    </Shell>
  );
}

const styles = StyleSheet.create({
  body: { padding: SP.lg, gap: SP.md },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairlineStrong },
  actions: {
    width: '100%',
    maxWidth: MAX_W.content,
    alignSelf: 'center',
    gap: SP.sm,
    paddingVertical: SP.md,
    paddingHorizontal: SP.lg,
  },
});

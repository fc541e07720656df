import { type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useNav } from '@/core/navigation/use-nav';
import { Card } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

/** The frame of the plan, verification and agreement pages of the profile: a column of cards. */
export function AccountPage({ title, children }: { title: string; children: ReactNode }) {
  const { back } = useNav();
  return (
    <Page title={title} onBack={back}>
      <FrameScroll contentStyle={styles.column}>{children}</FrameScroll>
    </Page>
  );
}

export function Panel({ children }: { children: ReactNode }) {
  return <Card style={styles.panel}>{children}</Card>;
}

export function Heading({ children }: { children: string }) {
  return (
    <Text accessibilityRole="header" style={TYPE.sectionHeader}>
      {children}
    </Text>
  );
}

export function Paragraph({ children }: { children: string }) {
  return <Text style={TYPE.prose}>{children}</Text>;
}

const styles = StyleSheet.create({
  column: { gap: SP.lg, padding: SP.xl },
  panel: { gap: SP.md, padding: SP.lg },
});

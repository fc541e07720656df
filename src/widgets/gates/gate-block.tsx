import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, type IconComponent } from '@/design-system';
import { TYPE, type Accent } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

interface GateBlockProps {
  /** The header's title, where it differs from the large one. */
  header?: string;
  title: string;
  text: string;
  icon: IconComponent;
  accent: Accent;
  /** The way forward. */
  children: ReactNode;
}

/** The page that stands in for a screen the account may not use yet. Texts come translated. */
export function GateBlock({ title, header = title, text, icon, accent, children }: GateBlockProps) {
  const { back } = useNav();

  return (
    <Page title={header} onBack={back}>
      <FrameScroll contentStyle={styles.column}>
        <IconBadge icon={icon} accent={accent} size={84} iconSize={38} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.action}>{children}</View>
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { ...TYPE.title, marginTop: 20, textAlign: 'center' },
  text: { ...TYPE.proseLg, maxWidth: 280, marginTop: 8, textAlign: 'center' },
  action: { width: '100%', maxWidth: 280, marginTop: 24, gap: 16 },
});

import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useNav } from '@/core/navigation/use-nav';
import { SP } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

interface PublicPageProps {
  title: string;
  /** Where the back button leads when there is no screen to return to. */
  backTo?: string;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A header with a back button over one scrolling column. */
export function PublicPage({ title, backTo, contentStyle, children }: PublicPageProps) {
  const { back } = useNav();

  return (
    <Page title={title} onBack={() => back(backTo)}>
      <FrameScroll
        showsVerticalScrollIndicator={false}
        contentStyle={[styles.column, contentStyle]}
      >
        {children}
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { gap: SP.md, padding: SP.lg, paddingBottom: 32 },
});

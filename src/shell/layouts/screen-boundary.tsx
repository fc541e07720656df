import { Component, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { ErrorState } from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import { FlowTabBar } from '@/widgets/tab-bar/flow-tab-bar';

/** Keeps a screen that cannot be rendered from ending the app. React logs what it catches. */
class ScreenBoundary extends Component<{ children: ReactElement }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return <BrokenScreen onRetry={() => this.setState({ failed: false })} />;
  }
}

function BrokenScreen({ onRetry }: { onRetry: () => void }) {
  const t = useT();

  return (
    <View style={styles.screen}>
      <ErrorState body={t('Уншихад алдаа гарлаа. Дахин оролдоно уу.')} onRetry={onRetry} />
      <FlowTabBar />
    </View>
  );
}

/** The `screenLayout` of every navigator. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ScreenBoundary>{children}</ScreenBoundary>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TOKENS.bg },
});

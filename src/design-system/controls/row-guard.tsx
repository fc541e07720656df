import { StyleSheet, View, type ViewProps } from 'react-native';

interface RowGuardProps extends ViewProps {
  /** From `useRowsMoved`. */
  moved: boolean;
}

/** Swallows presses on rows that have just moved under the finger. Their list still scrolls. */
export function RowGuard({ moved, style, ...props }: RowGuardProps) {
  return <View {...props} style={[style, moved && styles.deaf]} />;
}

const styles = StyleSheet.create({
  deaf: { pointerEvents: 'box-only' },
});

import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { isAimed } from '@/core/screen-hold';

interface PaneProps {
  onPress: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** An area over or beside a window's content, which only a finger finds. */
export const Pane = ({ onPress, testID, style }: PaneProps) => (
  <Pressable
    aria-hidden
    accessible={false}
    tabIndex={-1}
    testID={testID}
    onPress={(event) => isAimed(event) && onPress()}
    style={[styles.pane, style]}
  />
);

const styles = StyleSheet.create({
  pane: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
});

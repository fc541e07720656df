import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { IconCalendar, Picture } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

export function CourseCover({ uri, style }: { uri?: string; style?: StyleProp<ViewStyle> }) {
  return (
    <Picture
      uri={uri}
      fallback={<IconCalendar size={40} strokeWidth={1.5} color={TOKENS.inkSubtle} />}
      style={[styles.cover, style]}
    />
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 16 / 9, backgroundColor: TOKENS.stage },
});

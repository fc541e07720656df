import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TOKENS } from '@/design-system/theme';

import { ScreenHeader, type ScreenHeaderProps } from './screen-header';

/** The plainest frame: an inner header over the screen background. The children bring the body. */
export function Page({ children, ...header }: ScreenHeaderProps & { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ScreenHeader {...header} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
});

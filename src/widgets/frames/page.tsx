import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TOKENS } from '@/design-system/theme';

import { OfflineBanner } from './offline-banner';
import { ScreenHeader, type ScreenHeaderProps } from './screen-header';

/** The plainest frame: an inner header and the offline banner. The children bring the body. */
export function Page({ children, ...header }: ScreenHeaderProps & { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ScreenHeader {...header} />
      <OfflineBanner />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: TOKENS.bg },
});

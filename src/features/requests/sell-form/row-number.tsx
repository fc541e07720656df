import { StyleSheet, Text, View } from 'react-native';

import { RADIUS, TYPE, type Accent } from '@/design-system/theme';

/** The round number in front of a material row of a request. */
export function RowNumber({ n, accent }: { n: number; accent: Accent }) {
  return (
    <View style={[styles.badge, { backgroundColor: accent.soft }]}>
      <Text style={[TYPE.bold, { color: accent.fg }]}>{n}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
});

import { StyleSheet, Text, View } from 'react-native';

import { RADIUS, TYPE } from '@/design-system/theme';

interface NumberDiscProps {
  children: number | string;
  color: string;
  fill: string;
}

/** A step's or a stop's number on a small disc. */
export function NumberDisc({ children, color, fill }: NumberDiscProps) {
  return (
    <View style={[styles.disc, { backgroundColor: fill }]}>
      <Text style={[TYPE.boldSm, { color }]}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
});

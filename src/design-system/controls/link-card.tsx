import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { RADIUS, SP, TYPE } from '@/design-system/theme/tokens';

import { Tap, type TapProps } from './tap';

interface LinkCardProps extends Omit<TapProps, 'children' | 'onPress'> {
  title: string;
  sub?: string;
  onPress: () => void;
  /** An icon or a sticker, before the texts. */
  leading?: ReactNode;
  /** A chevron or a short label, after the texts. */
  trailing: ReactNode;
  /** Replaces the default style, as does `subStyle`. */
  titleStyle?: StyleProp<TextStyle>;
  subStyle?: StyleProp<TextStyle>;
}

/** A pressable card of one row that leads to another screen. `style` gives it its fill and border. */
export function LinkCard({
  title,
  sub,
  onPress,
  leading,
  trailing,
  titleStyle = TYPE.strong,
  subStyle = TYPE.caption,
  style,
  ...tap
}: LinkCardProps) {
  return (
    <Tap {...tap} onPress={() => onPress()} style={[styles.card, style]}>
      {leading}
      <View style={styles.texts}>
        <Text style={titleStyle}>{title}</Text>
        {sub ? <Text style={subStyle}>{sub}</Text> : null}
      </View>
      {trailing}
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.md,
    padding: 14,
    borderRadius: RADIUS.lg,
  },
  texts: { flex: 1, gap: 2 },
});

/*
 * Pairs a small muted icon with a caption, for hints and facts that may be absent.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { IconComponent } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';

interface IconLineProps {
  icon: IconComponent;
  text: string | undefined;
  /**
   * Left out, the text wraps freely; a number cuts it after that many lines.
   */
  lines?: number;
}

/** A muted text behind a small icon; nothing without a text. */
export function IconLine({ icon: Icon, text, lines }: IconLineProps) {
  // Callers can hand over an optional field, such as a center's openHours, without a check of
  // their own.
  if (!text) return null;

  return (
    <View style={styles.line}>
      <Icon size={14} color={TOKENS.inkMuted} style={styles.icon} />
      <Text numberOfLines={lines} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The icon's top margin centres it on the first line of text: (16 - 14) / 2 = 1.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  icon: { marginTop: 1 },
  text: { ...TYPE.caption, flex: 1, lineHeight: 16 },
});

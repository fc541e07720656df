import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { HStack, IconBadge, IconChevronRight, Tap, type IconName } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';

interface NoticeStripProps {
  accent: Accent;
  icon: IconName;
  title: string;
  line: string;
  /** The label of what a press leads to. */
  action: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A tinted band that names what an account has to put right, and leads there. */
export function NoticeStrip({
  accent,
  icon,
  title,
  line,
  action,
  onPress,
  style,
}: NoticeStripProps) {
  const color = accent.fg;

  return (
    <Tap onPress={() => onPress()} style={[styles.row, { backgroundColor: accent.soft }, style]}>
      <IconBadge icon={icon} color={color} background={TOKENS.card} size={34} radius={RADIUS.sm} />
      <View style={styles.texts}>
        <Text style={[TYPE.strongXs, { color }]}>{title}</Text>
        <Text style={[styles.line, { color }]}>{line}</Text>
      </View>
      <HStack gap={2}>
        <Text style={[TYPE.strongXs, { color }]}>{action}</Text>
        <IconChevronRight size={15} color={color} />
      </HStack>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: SP.md,
    borderRadius: RADIUS.md,
  },
  texts: { flex: 1, gap: 2 },
  line: font(12, '400', TOKENS.ink, { lineHeight: 17, opacity: 0.85 }),
});

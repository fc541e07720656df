import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { HStack, IconBadge, IconChevronRight, LinkCard, type IconComponent } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';

interface NoticeStripProps {
  accent: Accent;
  icon: IconComponent;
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
    <LinkCard
      title={title}
      sub={line}
      onPress={onPress}
      leading={
        <IconBadge
          icon={icon}
          color={color}
          background={TOKENS.card}
          size={34}
          radius={RADIUS.sm}
        />
      }
      trailing={
        <HStack gap={2}>
          <Text style={[TYPE.strongXs, { color }]}>{action}</Text>
          <IconChevronRight size={15} color={color} />
        </HStack>
      }
      titleStyle={[TYPE.strongXs, { color }]}
      subStyle={[styles.line, { color }]}
      style={[styles.row, { backgroundColor: accent.soft }, style]}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, padding: SP.md, borderRadius: RADIUS.md },
  line: { ...TYPE.mutedXs, lineHeight: 17, opacity: 0.85 },
});

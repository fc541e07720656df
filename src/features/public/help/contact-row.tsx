/*
 * Draws one card with a badge, a label and a value, as a button or as plain content. The inner
 * part is built once and placed in a `Tap` with a chevron when there is an `onPress`, or in a
 * `View` otherwise. Both wrappers share the row style, so the two kinds line up.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Card, IconBadge, IconChevronRight, Tap, type IconComponent } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';

interface ContactRowProps {
  icon: IconComponent;
  accent: Accent;
  /**
   * Label and value are drawn as given, so the caller translates them.
   */
  label: string;
  value: string;
  /** Makes the row a button. */
  onPress?: () => void;
}

/** One way to reach the operator. */
export function ContactRow({ icon, accent, label, value, onPress }: ContactRowProps) {
  const content = (
    <>
      <IconBadge icon={icon} accent={accent} radius={RADIUS.md} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    </>
  );

  // The padding belongs to the row and not to the card, so the pressed colour fills the padded
  // area too.
  return (
    <Card flush>
      {onPress ? (
        <Tap onPress={() => onPress()} pressedStyle={styles.pressed} style={styles.row}>
          {content}
          <IconChevronRight size={16} color={TOKENS.inkSubtle} />
        </Tap>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: SP.md },
  pressed: { backgroundColor: TOKENS.bg },
  texts: { flex: 1, gap: 2 },
  label: font(10.5, '600', TOKENS.inkMuted, { letterSpacing: 0.5, textTransform: 'uppercase' }),
  value: { ...TYPE.strong, lineHeight: 19 },
});

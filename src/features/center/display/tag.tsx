/*
 * Draws a short text in the soft shade of an accent, with the text and the optional icon in its
 * stronger shade.
 */
import { StyleSheet, Text } from 'react-native';

import { HStack, type IconComponent } from '@/design-system';
import { RADIUS, TYPE, type Accent } from '@/design-system/theme';

interface TagProps {
  children: string;
  tone: Accent;
  icon?: IconComponent;
}

/** A tinted pill that may carry an icon and, unlike a status pill, may wrap. */
export function Tag({ children, tone, icon: Glyph }: TagProps) {
  // The icon prop is renamed with a capital, because JSX takes a lower-case tag for a built-in
  // element.
  return (
    <HStack gap={4} style={[styles.tag, { backgroundColor: tone.soft }]}>
      {Glyph ? <Glyph size={12} color={tone.fg} /> : null}
      <Text style={[styles.label, { color: tone.fg }]}>{children}</Text>
    </HStack>
  );
}

/**
 * Shrinking lets a long label wrap inside the pill's maximum width.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: RADIUS.pill,
  },
  label: { ...TYPE.tagSm, flexShrink: 1 },
});

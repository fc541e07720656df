import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { HStack } from '@/design-system/display/layout';
import { IconAlertTriangle, type IconComponent } from '@/design-system/icons';
import { richParts } from '@/design-system/text/rich-text';
import { TONES } from '@/design-system/theme/accents';
import { RADIUS, TYPE } from '@/design-system/theme/tokens';

export type NoteTone = 'blue' | 'amber' | 'red' | 'green' | 'brand';

interface NoteBlockProps {
  tone?: NoteTone;
  icon?: IconComponent;
  /** A text, which may hold **bold** spans, or runs of `Text`. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A tinted note: blue informs, amber cautions, green confirms, red reports a failure. */
export function NoteBlock({ tone = 'blue', icon: Glyph, children, style }: NoteBlockProps) {
  const { fg, soft } = TONES[tone];

  return (
    <HStack
      accessibilityRole={tone === 'red' ? 'alert' : undefined}
      aria-live={tone === 'red' ? 'polite' : undefined}
      align="flex-start"
      gap={10}
      style={[styles.note, { backgroundColor: soft }, style]}
    >
      {Glyph ? <Glyph size={18} color={fg} /> : null}
      <Text style={styles.body}>
        {typeof children === 'string' ? richParts(children) : children}
      </Text>
    </HStack>
  );
}

interface ErrorNoteProps {
  children?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The red note of a form that failed; nothing while there is no message. */
export function ErrorNote({ children, style }: ErrorNoteProps) {
  if (!children) return null;

  return (
    <NoteBlock tone="red" icon={IconAlertTriangle} style={style}>
      {children}
    </NoteBlock>
  );
}

const styles = StyleSheet.create({
  note: { padding: 14, borderRadius: RADIUS.md },
  body: { ...TYPE.mutedXs, flex: 1, lineHeight: 18 },
});

import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { HStack, IconClock, IconUser, type IconComponent } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Course } from '@/domain/courses/records';

interface Fact {
  icon: IconComponent;
  text: string | undefined;
  strong?: boolean;
}

/** Who leads a course, and for how long. */
export function leadFacts({ instructor, durationLabel }: Course): Fact[] {
  return [
    { icon: IconUser, text: instructor },
    { icon: IconClock, text: durationLabel },
  ];
}

interface FactRowProps {
  facts: Fact[];
  /** Runs on to further lines, rather than keeping to one with a dot between the facts. */
  wrap?: boolean;
}

/** The facts that have a text, each behind its icon; nothing when none has. */
export function FactRow({ facts, wrap }: FactRowProps) {
  const known = facts.filter(({ text }) => text);
  if (known.length === 0) return null;

  return (
    <HStack wrap={wrap} style={wrap ? styles.wrapped : styles.line}>
      {known.map(({ icon: Glyph, text, strong }, index) => (
        <Fragment key={index}>
          {index > 0 && !wrap ? <Text style={TYPE.mutedSm}>·</Text> : null}
          <HStack gap={5} style={strong ? null : styles.shrinking}>
            <Glyph size={14} color={strong ? TOKENS.ink : TOKENS.inkMuted} />
            <Text
              numberOfLines={wrap ? undefined : 1}
              style={[strong ? styles.strong : TYPE.mutedSm, styles.shrinking]}
            >
              {text}
            </Text>
          </HStack>
        </Fragment>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  line: { gap: 6 },
  wrapped: { columnGap: SP.lg, rowGap: 6 },
  shrinking: { flexShrink: 1 },
  strong: TYPE.tagLg,
});

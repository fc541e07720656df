import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HStack } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';

interface CommentEntryProps {
  author: string;
  date?: string;
  text: string;
  avatar?: ReactNode;
  /** Rendered at the end of the head row. */
  action?: ReactNode;
}

/** One comment: who wrote it and when, over what it says. */
export function CommentEntry({ author, date, text, avatar, action }: CommentEntryProps) {
  return (
    <View role="group" aria-label={author} style={styles.entry}>
      <HStack gap={10}>
        {avatar}
        <HStack wrap align="baseline" style={styles.byline}>
          <Text style={styles.author}>{author}</Text>
          {date ? <Text style={styles.date}>{date}</Text> : null}
        </HStack>
        {action}
      </HStack>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 6 },
  byline: { flex: 1, columnGap: SP.sm },
  author: { ...TYPE.strongSm, flexShrink: 1 },
  date: { ...TYPE.hintSm, color: TOKENS.inkMuted },
  text: { ...TYPE.proseLg, color: TOKENS.ink },
});

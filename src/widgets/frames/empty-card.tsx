import { StyleSheet, Text } from 'react-native';

import { Card } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

import { ShellEmptyState } from './shell-empty-state';

type EmptyCardProps = { text: string } & (
  | {
      /** Says what is missing, so that `text` can say how to get it. */
      title: string;
      compact?: never;
    }
  | {
      title?: never;
      /** As low as one row, for a list among other sections. */
      compact?: boolean;
    }
);

/** The card in place of a list that has no rows. */
export function EmptyCard({ title, text, compact }: EmptyCardProps) {
  if (title) {
    return (
      <Card style={styles.titled}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.advice}>{text}</Text>
      </Card>
    );
  }

  return (
    <Card flush={!compact}>
      {compact ? <Text style={styles.line}>{text}</Text> : <ShellEmptyState text={text} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  titled: { gap: 6, padding: SP.xxl },
  title: { ...TYPE.strong, textAlign: 'center' },
  advice: { ...TYPE.proseSm, textAlign: 'center' },
  line: { ...TYPE.muted, textAlign: 'center' },
});

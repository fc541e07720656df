import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useRowsMoved } from '@/core/use-rows-moved';
import { HStack, RowGuard, StatusPill, type PillTone } from '@/design-system';
import { SP } from '@/design-system/theme';

import { ACard } from '../display/a-card';
import { ButtonRow } from '../lists/list-row';
import { TEXT } from '../text';

interface InboxCardProps {
  title: string;
  /** The pill's label, as it is shown. */
  status: string;
  tone: PillTone;
  buttons?: ReactNode;
  children: ReactNode;
}

/** One record of an inbox: its title and status, its details, and the buttons that act at once. */
export function InboxCard({ title, status, tone, buttons, children }: InboxCardProps) {
  // A new status brings other buttons, and the second tap of a double tap would undo the first.
  const moved = useRowsMoved([status]);

  return (
    <ACard pad={14} style={styles.card}>
      <HStack gap={SP.sm}>
        <Text numberOfLines={1} style={[TEXT.heading, styles.title]}>
          {title}
        </Text>
        <StatusPill tone={tone}>{status}</StatusPill>
      </HStack>
      {children}
      {buttons ? (
        <RowGuard moved={moved} style={styles.buttons}>
          <ButtonRow>{buttons}</ButtonRow>
        </RowGuard>
      ) : null}
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  title: { flex: 1 },
  buttons: { marginTop: SP.xs },
});

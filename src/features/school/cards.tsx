import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { schoolStyles as shared } from '@/widgets/school/styles';

/** A card whose content runs to its edges. */
export function FlushCard({ children }: { children: ReactNode }) {
  return <Card style={shared.flush}>{children}</Card>;
}

/** The card in place of a list that has nothing to show. */
export function EmptyCard({ text }: { text: string }) {
  return (
    <FlushCard>
      <ShellEmptyState text={text} />
    </FlushCard>
  );
}

interface TitledCardProps {
  title: string;
  /** A few words of guidance under the title. */
  text?: string;
  children?: ReactNode;
}

export function TitledCard({ title, text, children }: TitledCardProps) {
  return (
    <Card style={shared.stack}>
      <Text role="heading" style={shared.title}>
        {title}
      </Text>
      {text ? <Text style={shared.text}>{text}</Text> : null}
      {children}
    </Card>
  );
}

/** Where a row stands among those that it shares a panel with. */
export interface RowPosition {
  first: boolean;
  last: boolean;
}

/** A row's slice of a panel: a virtualised list cannot put one card around its rows. */
export function PanelSlice({ first, last, children }: RowPosition & { children: ReactNode }) {
  return <View style={[styles.slice, first && styles.top, last && styles.bottom]}>{children}</View>;
}

const styles = StyleSheet.create({
  slice: {
    borderLeftWidth: 0.5,
    borderRightWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  top: { borderTopWidth: 0.5, borderTopLeftRadius: RADIUS.lg, borderTopRightRadius: RADIUS.lg },
  bottom: {
    borderBottomWidth: 0.5,
    borderBottomLeftRadius: RADIUS.lg,
    borderBottomRightRadius: RADIUS.lg,
  },
});

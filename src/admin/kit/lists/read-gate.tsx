import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { Loader, RichText } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';
import { readFailure } from './read-state';

interface ReadGateProps {
  read: ReadStatus;
  /** The page's own text for a failed read. */
  errorText?: string;
  children: ReactNode;
}

/** Shows its children once a read has answered: a spinner before that, and why if it cannot. */
export function ReadGate({ read, errorText, children }: ReadGateProps) {
  const t = useT();
  const failure = readFailure(read, t);

  if (failure) {
    return (
      <Text role="alert" style={[TEXT.error, styles.state]}>
        {errorText ?? failure}
      </Text>
    );
  }
  return read.loading ? <CardLoader /> : children;
}

/** Stands in a card whose content is loading. */
export function CardLoader() {
  return <Loader color={TOKENS.coral} style={styles.spinner} />;
}

/** The "nothing here" of a list. It may hold **bold** spans. */
export function EmptyNote({ children }: { children: string }) {
  return <RichText style={[TEXT.prose, styles.state]}>{children}</RichText>;
}

const styles = StyleSheet.create({
  state: { padding: SP.xxl, textAlign: 'center' },
  spinner: { padding: SP.xxl },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { Loader, RichText, type IconComponent } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';
import { readFailure } from './read-state';

interface ReadGateProps {
  read: ReadStatus;
  /** The page's own text for a failed read. */
  errorText?: string;
  children: ReactNode;
}

/** Shows its children once a read has loaded: a spinner before that, and why if it cannot. */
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

/** Shown in a card whose content is loading. */
export function CardLoader() {
  return <Loader color={TOKENS.coral} style={styles.spinner} />;
}

interface EmptyNoteProps {
  /** May hold **bold** spans. */
  children: string;
  icon?: IconComponent;
  /** An explanation, above which the text becomes a title. */
  detail?: string;
}

/** The "nothing here" of a list. */
export function EmptyNote({ children, icon: Glyph, detail }: EmptyNoteProps) {
  return (
    <View style={styles.empty}>
      {Glyph ? <Glyph size={26} color={TOKENS.inkSubtle} /> : null}
      <RichText style={[detail ? TEXT.rowTitle : TEXT.prose, styles.centred]}>{children}</RichText>
      {detail ? <Text style={[TEXT.prose, styles.centred]}>{detail}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { padding: SP.xxl, textAlign: 'center' },
  empty: { alignItems: 'center', gap: SP.sm, padding: SP.xxl },
  centred: { textAlign: 'center' },
  spinner: { padding: SP.xxl },
});

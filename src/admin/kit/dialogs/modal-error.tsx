import { StyleSheet, Text, View } from 'react-native';

import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { TEXT } from '../text';

/** A dialog's failure, above its fields; nothing while there is no message. */
export function ModalError({ children }: { children?: string | null }) {
  if (!children) return null;

  return (
    <View role="alert" aria-live="polite" style={styles.note}>
      <Text style={TEXT.error}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { padding: SP.md, borderRadius: RADIUS.md, backgroundColor: TOKENS.redSoft },
});

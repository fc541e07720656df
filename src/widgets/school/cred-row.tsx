import { StyleSheet, Text, View } from 'react-native';

import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

/** One of a new pupil's credentials, in a form that is easy to write down or select. */
export function CredRow({ label, value, big }: { label: string; value: string; big?: boolean }) {
  return (
    <View role="group" aria-label={label} style={styles.panel}>
      <Text style={TYPE.meta}>{label}</Text>
      <Text selectable style={big ? styles.bigValue : styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 2,
    padding: SP.md,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.bg,
  },
  value: font(17, '600', TOKENS.ink, { letterSpacing: 0.4 }),
  bigValue: font(22, '600', TOKENS.ink, { letterSpacing: 1 }),
});

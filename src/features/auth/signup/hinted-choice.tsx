import { StyleSheet, Text, View } from 'react-native';

import { HStack, Tap } from '@/design-system';
import { fillForWhiteText, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface HintedChoiceProps<Id> {
  caption: string;
  options: readonly { id: Id; label: string; hint: string }[];
  value: Id;
  onChange: (id: Id) => void;
  accent: string;
  hintLines: number;
}

/** A captioned choice between segments, each explained by a hint under its label. */
export function HintedChoice<Id extends string>({
  caption,
  options,
  value,
  onChange,
  accent,
  hintLines,
}: HintedChoiceProps<Id>) {
  return (
    <View style={styles.choice}>
      <Text style={styles.caption}>{caption}</Text>
      <HStack align="stretch" style={styles.track}>
        {options.map(({ id, label, hint }) => {
          const selected = id === value;
          return (
            <Tap
              key={id}
              aria-label={`${label} — ${hint}`}
              aria-selected={selected}
              onPress={() => onChange(id)}
              style={[styles.segment, selected && { backgroundColor: fillForWhiteText(accent) }]}
            >
              <Text style={[TYPE.strong, selected && styles.onFill]}>{label}</Text>
              <Text numberOfLines={hintLines} style={[styles.hint, selected && styles.onFill]}>
                {hint}
              </Text>
            </Tap>
          );
        })}
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 6, marginBottom: SP.lg },
  caption: { ...TYPE.mediumXs, color: TOKENS.inkMuted, marginLeft: 2 },
  track: {
    padding: SP.xs,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: SP.sm,
    borderRadius: RADIUS.sm,
  },
  hint: { ...TYPE.hintSm, color: TOKENS.inkMuted, lineHeight: 14, textAlign: 'center' },
  onFill: { color: TOKENS.onBrand },
});

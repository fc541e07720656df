import { StyleSheet, Text, View } from 'react-native';
import { useT } from '@/core/language/use-t';
import { IconCreditCard, IconStar, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';
import type { PayMode } from '@/domain/payments/points';

const SEGMENTS = [
  { value: 'money', label: 'Мөнгөөр төлөх', Icon: IconCreditCard },
  { value: 'points', label: 'Оноогоор төлөх', Icon: IconStar, Tap },
] as const;

interface PayModeToggleProps {
  mode: PayMode;
  onChange: (mode: PayMode) => void;
  canUsePoints: boolean;
  accentFg: string;
}

/** Chooses between paying with money and with points. It never changes the mode by itself. */
export function PayModeToggle({ mode, onChange, canUsePoints, accentFg }: PayModeToggleProps) {
  const t = useT();
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {SEGMENTS.map(({ value, label, Icon }) => {
        const selected = value === mode;
        const disabled = value === 'points' && !canUsePoints;
        const color = selected ? TOKENS.onBrand : TOKENS.inkMuted;
        return (
          <Tap
            key={value}
            accessibilityRole="radio"
            aria-checked={selected}
            disabled={disabled}
            onPress={() => onChange(value)}
            style={[
              styles.segment,
              selected && { backgroundColor: accentFg, borderColor: accentFg },
              disabled && styles.disabled,
            ]}
          >
            <Icon size={16} color={color} />
            <Text style={[styles.label, { color }]}>{t(label)}</Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SP.sm },
  segment: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  disabled: { opacity: 0.45 },
  label: font(13, '600', TOKENS.inkMuted, { flexShrink: 1 }),
});

import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconShoppingBag, Tap } from '@/design-system';
import { font, RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';

import { useCartLines } from '../use-cart-lines';

/** The header's way to the cart, with the number of units in it. */
export function CartButton({ accent, onPress }: { accent: Accent; onPress: () => void }) {
  const t = useT();
  const { count } = useCartLines();
  const label = t('Сагс');

  return (
    <Tap
      aria-label={count > 0 ? `${label} — ${count}` : label}
      hitSlop={6}
      pressedOpacity={0.75}
      onPress={onPress}
      style={styles.pill}
    >
      <IconShoppingBag size={16} color={accent.fg} />
      <Text style={[TYPE.strongSm, { color: accent.fg }]}>{label}</Text>
      {count > 0 ? (
        <View style={[styles.badge, { backgroundColor: accent.fg }]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      ) : null}
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: RADIUS.pill,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  badge: {
    minWidth: 20,
    minHeight: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: RADIUS.pill,
  },
  count: font(11, '700', TOKENS.onBrand),
});

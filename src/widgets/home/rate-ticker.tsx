import { useDeferredValue, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useReduceMotion } from '@/core/device/reduce-motion';
import { formatRate } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { Dot, HStack, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useCurrentRates } from '@/domain/materials/queries';
import { activeByName, type Material, type RateCard } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { MovingTrack, SteppingTrack } from './ticker-tracks';

interface RateTickerProps {
  role: Exclude<RoleGroup, 'collector'>;
}

/**
 * Today's rates on one running line, which opens the role's rates screen. They follow once the rest
 * of the home has been painted; until then the bar is empty, so that nothing below it jumps.
 */
export function RateTicker({ role }: RateTickerProps) {
  return useDeferredValue(true, false) ? <Rates role={role} /> : <View style={styles.bar} />;
}

function Rates({ role }: RateTickerProps) {
  const t = useT();
  const { go } = useNav();
  const { materials, rates, loading } = useCurrentRates();
  const shown = useMemo(() => activeByName(materials), [materials]);
  const Track = useReduceMotion() ? SteppingTrack : MovingTrack;
  if (shown.length === 0) return loading ? <View style={styles.bar} /> : null;

  return (
    <Tap
      aria-label={t('Өнөөдрийн ханш')}
      onPress={() => go(`/${role}/rates`)}
      style={styles.bar}
      pressedStyle={styles.pressed}
    >
      <Text style={styles.label}>{t('Ханш')}</Text>
      <View style={styles.divider} />
      <Track
        items={shown.map((material, index) => (
          <TickerItem
            key={material.matId}
            material={material}
            index={index}
            rate={rates[material.matId]}
          />
        ))}
      />
    </Tap>
  );
}

interface TickerItemProps {
  material: Material;
  index: number;
  rate: RateCard | undefined;
}

function TickerItem({ material, index, rate }: TickerItemProps) {
  return (
    <HStack gap={12} style={styles.item}>
      <HStack gap={6}>
        <MaterialIcon material={material} index={index} size={22} />
        <Text numberOfLines={1} style={TYPE.mediumXs}>
          {material.name}
        </Text>
        <Text numberOfLines={1} style={styles.rate}>
          {rate ? formatRate(material, rate) : '—'}
        </Text>
      </HStack>
      <Dot size={3} color={TOKENS.inkSubtle} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginTop: SP.md,
    marginHorizontal: SP.xl,
    overflow: 'hidden',
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  pressed: { backgroundColor: TOKENS.chipBg },
  label: font(10.5, '700', TOKENS.inkSubtle, {
    paddingHorizontal: 12,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  }),
  divider: { width: 1, height: 18, backgroundColor: TOKENS.hairlineStrong },
  item: { paddingRight: 12 },
  rate: font(12.5, '700', TOKENS.coral),
});

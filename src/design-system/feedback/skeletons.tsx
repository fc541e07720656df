import {
  Easing,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Motion } from '@/core/device/motion';
import { HStack } from '@/design-system/display/layout';
import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

const PULSE_MS = 1300;
const PULSE = { opacity: [0.6, 1, 0.6] };
const ease = Easing.inOut(Easing.ease);

/** Eases in and out twice within one run, so that the whole pulse loops on the native driver. */
const easeEachHalf = (time: number) => (time < 0.5 ? ease(time * 2) : 1 + ease(time * 2 - 1)) / 2;

interface ShimmerProps {
  w?: DimensionValue;
  h?: number;
  r?: number;
  style?: StyleProp<ViewStyle>;
}

function Shimmer({ w = '100%', h = 14, r = 6, style }: ShimmerProps) {
  return (
    <Motion
      endless
      through={PULSE}
      duration={PULSE_MS}
      easing={easeEachHalf}
      style={[styles.bar, { width: w, height: h, borderRadius: r }, style]}
    />
  );
}

function SkeletonCard() {
  return (
    <View style={styles.card}>
      <HStack justify="space-between">
        <Shimmer w="55%" />
        <Shimmer w={64} h={20} />
      </HStack>
      <Shimmer w="40%" h={12} />
      <HStack gap={8} style={styles.footer}>
        <Shimmer w={24} h={24} r={RADIUS.pill} />
        <Shimmer w="45%" h={12} />
      </HStack>
    </View>
  );
}

/** A placeholder for a list of cards while it loads. */
export function SkeletonCards({
  count = 3,
  style,
}: {
  count?: number;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View aria-busy style={style}>
      {Array.from({ length: count }, (_, index) => (
        <SkeletonCard key={index} />
      ))}
    </View>
  );
}

/** A placeholder for a whole detail page while it loads. */
export function SkeletonList() {
  return (
    <View style={styles.page}>
      <Shimmer w={120} h={20} style={styles.title} />
      <Shimmer h={108} r={16} style={styles.block} />
      <Shimmer h={54} r={14} style={styles.action} />
      <Shimmer w={140} h={15} style={styles.block} />
      <SkeletonCards />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#E6E3DA' },
  card: {
    gap: 12,
    marginBottom: 10,
    padding: 14,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  footer: { paddingTop: 12, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  page: { flex: 1, paddingHorizontal: 20 },
  title: { marginTop: 8, marginBottom: 18 },
  block: { marginBottom: 14 },
  action: { marginBottom: 20 },
});

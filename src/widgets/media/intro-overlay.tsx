import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useT } from '@/core/language/use-t';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme';

/** One shade lies over the whole picture, so no stripe is left bare. The others darken the edges. */
const SCRIM_BANDS = [
  { top: 0, height: '100%', opacity: 0.14 },
  { top: 0, height: '34%', opacity: 0.09 },
  { bottom: 0, height: '40%', opacity: 0.22 },
  { bottom: 0, height: '20%', opacity: 0.34 },
] as const;

interface IntroOverlayProps {
  title?: string;
  durationLabel?: string;
  /** Renders the play button, its triangle in this colour. */
  playColor?: string;
}

/** What lies over an intro card's picture. */
export function IntroOverlay({ title, durationLabel, playColor }: IntroOverlayProps) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <GradientScrim />
      <EyebrowChip />
      {playColor ? <PlayButton color={playColor} /> : null}
      {title ? (
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {durationLabel ? <Text style={styles.duration}>{durationLabel}</Text> : null}
    </View>
  );
}

/** Keeps the chip and the title readable on any picture. */
function GradientScrim() {
  return SCRIM_BANDS.map((band) => <View key={band.height} style={[styles.band, band]} />);
}

function EyebrowChip() {
  const t = useT();
  return <Text style={styles.chip}>{t('ТАНИЛЦУУЛГА')}</Text>;
}

function PlayButton({ color }: { color: string }) {
  return (
    <View style={styles.halo}>
      <Svg width={68} height={68} viewBox="0 0 68 68">
        <Path d="M34 0a34 34 0 1 0 0 68a34 34 0 1 0 0-68Z" fill={TOKENS.card} />
        <Path
          d="M28 23l19 11l-19 11Z"
          fill={color}
          stroke={color}
          strokeWidth={3}
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  band: { position: 'absolute', left: 0, right: 0, backgroundColor: '#000000' },
  chip: font(10, '700', TOKENS.onBrand, {
    position: 'absolute',
    top: 14,
    left: 14,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    letterSpacing: 0.8,
    backgroundColor: TOKENS.coral,
  }),
  halo: { padding: 12, borderRadius: RADIUS.pill, backgroundColor: 'rgba(255,255,255,0.28)' },
  title: {
    ...TYPE.boldLg,
    color: TOKENS.onBrand,
    position: 'absolute',
    left: 16,
    right: 92,
    bottom: 15,
    lineHeight: 19,
  },
  duration: {
    ...TYPE.tagSm,
    color: TOKENS.onBrand,
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: RADIUS.sm,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});

import { StyleSheet, View } from 'react-native';

import { TONES, type Accent } from '@/design-system/theme/accents';
import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface ToggleProps {
  on: boolean;
  onPress?: () => void;
  /** The accessible name of the setting. */
  label: string;
  accent?: Accent;
}

/** An on/off switch. The caller flips `on` in `onPress`; without that, the switch only shows it. */
export function Toggle({ on, onPress, label, accent = TONES.coral }: ToggleProps) {
  return (
    <Tap
      accessibilityRole="switch"
      aria-checked={on}
      aria-label={label}
      disabled={!onPress}
      onPress={() => onPress?.()}
      pressedOpacity={1}
    >
      <ToggleTrack on={on} accent={accent} />
    </Tap>
  );
}

/** The look of a switch, for a row that is itself the control. */
export function ToggleTrack({ on, accent }: { on: boolean; accent: Accent }) {
  return (
    <View style={[styles.track, on && { backgroundColor: accent.fg }]}>
      <View style={[styles.knob, on && styles.knobOn]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: 44,
    height: 26,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
  knob: {
    position: 'absolute',
    top: 3,
    left: 3,
    width: 20,
    height: 20,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.card,
    boxShadow: '0 1px 2px rgba(0,0,0,0.2)',
  },
  knobOn: { left: 21 },
});

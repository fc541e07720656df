import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';

import { TOKENS } from '@/design-system/theme';

const SIDE = 240;
const CORNER = 'M2 40V18A16 16 0 0 1 18 2H40';
const QUARTER_TURNS = [0, 90, 180, 270];

/** The square to aim with: four corner marks and a line across its middle. */
export function Viewfinder({ accent }: { accent: string }) {
  const middle = SIDE / 2;
  return (
    <View aria-hidden style={styles.frame}>
      <Svg width={SIDE} height={SIDE} fill="none" strokeLinecap="round">
        {QUARTER_TURNS.map((angle) => (
          <Path
            key={angle}
            d={CORNER}
            transform={`rotate(${angle} ${middle} ${middle})`}
            stroke={TOKENS.onBrand}
            strokeWidth={4}
          />
        ))}
        <Line x1={16} y1={middle} x2={SIDE - 16} y2={middle} stroke={accent} strokeWidth={3} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { pointerEvents: 'none' },
});

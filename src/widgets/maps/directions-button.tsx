import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { IconNavigation, Tap } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { openDirections } from '@/domain/addresses/maps-links';

interface DirectionsButtonProps extends LatLng {
  label?: string;
  accent: string;
  /** "row" spans its parent, under a hairline: the foot of a card. */
  variant?: 'inline' | 'row';
  style?: StyleProp<ViewStyle>;
}

/** Opens driving directions to a place in the outside maps service. */
export function DirectionsButton(props: DirectionsButtonProps) {
  const { lat, lng, label, accent, variant = 'inline', style } = props;
  const t = useT();
  const isRow = variant === 'row';

  return (
    <Tap
      aria-label={t('Зам заах')}
      onPress={() => void openDirections(lat, lng, label)}
      pressedOpacity={0.6}
      pressedStyle={isRow ? styles.rowPressed : undefined}
      style={[styles.button, isRow && styles.row, style]}
    >
      <IconNavigation size={15} color={accent} />
      <Text style={[TYPE.strongXs, { color: accent }]}>{t('Зам заах')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  row: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  rowPressed: { backgroundColor: TOKENS.bg },
});

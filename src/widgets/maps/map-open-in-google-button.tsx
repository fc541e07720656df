import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { IconExternal, Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import { openInGoogleMaps } from '@/domain/addresses/maps-links';

interface MapOpenInGoogleButtonProps extends LatLng {
  label?: string;
  accent: string;
  style?: StyleProp<ViewStyle>;
}

/** A pill that floats over the top right corner of its parent; place it after the map. */
export function MapOpenInGoogleButton(props: MapOpenInGoogleButtonProps) {
  const { lat, lng, label, accent, style } = props;
  const t = useT();
  const text = t('Google Maps-аар харах');

  return (
    <Tap
      aria-label={text}
      hitSlop={6}
      onPress={() => void openInGoogleMaps(lat, lng, label)}
      pressedStyle={styles.pressed}
      style={[styles.pill, style]}
    >
      <IconExternal size={13} color={accent} />
      <Text style={[styles.label, { color: accent }]}>{text}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 7,
    paddingHorizontal: 11,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.card,
    boxShadow: `0 2px 6px ${TOKENS.hairlineStrong}`,
  },
  pressed: { backgroundColor: TOKENS.bg },
  label: TYPE.tag,
});

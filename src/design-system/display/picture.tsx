import { Image, type ImageProps } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TOKENS } from '@/design-system/theme/tokens';

interface PictureProps extends Pick<ImageProps, 'onLoad'> {
  uri?: string | null;
  /** The accessible name; without one the picture is decoration. */
  label?: string;
  fit?: 'cover' | 'contain';
  fadeMs?: number;
  /** Centred in the box when there is no address or the picture fails to load. */
  fallback?: ReactNode;
  /** The box: its size, corners and the tint seen while the picture loads. */
  style?: StyleProp<ViewStyle>;
}

/** A downloaded picture, cached on the device. */
export function Picture({
  uri,
  label,
  fit = 'cover',
  fadeMs = 150,
  fallback,
  onLoad,
  style,
}: PictureProps) {
  const [failedUri, setFailedUri] = useState<string>();

  return (
    <View style={[styles.box, style]}>
      {uri && uri !== failedUri ? (
        <Image
          accessible={Boolean(label)}
          accessibilityLabel={label ?? ''}
          source={{ uri }}
          recyclingKey={uri}
          contentFit={fit}
          transition={fadeMs}
          onLoad={onLoad}
          onError={() => setFailedUri(uri)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        fallback
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: TOKENS.chipBg,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { isWebAddress, openStored } from '@/core/uploads/object-storage';
import { useR2Url } from '@/core/uploads/use-r2-url';
import { useAction } from '@/core/use-action';
import { Picture, Tap, useToast } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

interface SignedPhotoProps {
  /** A key of the object storage. A web address in its place is shown, but does not open. */
  photoKey: string | undefined;
  /** The accessible name. */
  label: string;
  /** The tile's size, corners and tint; 72 square by default. */
  style?: StyleProp<ViewStyle>;
  /** Centred on the tile until there is a picture. */
  placeholder?: ReactNode;
  /** Laid over the picture, such as a tag. */
  children?: ReactNode;
}

/** A private photo: a plain tile until its signed link arrives, then a picture that opens it. */
export function SignedPhoto({ photoKey, label, style, placeholder, children }: SignedPhotoProps) {
  const toast = useToast();
  const url = useR2Url(photoKey);
  // Members supply these keys, so opening a web address could lead staff to any site.
  const stored = url && photoKey && !isWebAddress(photoKey) ? photoKey : undefined;
  const opening = useAction(openStored, undefined, { onError: toast.error });

  return (
    <Tap
      aria-label={label}
      disabled={!stored}
      onPress={() => stored && void opening.run(stored)}
      style={[styles.tile, style]}
    >
      <Picture uri={url} fallback={placeholder} style={styles.picture} />
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 72,
    height: 72,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: TOKENS.chipBg,
  },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});

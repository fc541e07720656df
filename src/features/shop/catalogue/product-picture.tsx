import { StyleSheet } from 'react-native';

import { IconShoppingBag, Picture } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

interface ProductPictureProps {
  uri: string | undefined;
  /** The size of the bag that stands in for a missing picture. */
  iconSize: number;
  /** As wide as its parent unless given. */
  width?: number;
}

/** A square picture of a product. */
export function ProductPicture({ uri, iconSize, width }: ProductPictureProps) {
  return (
    <Picture
      uri={uri}
      fallback={<IconShoppingBag size={iconSize} color={TOKENS.inkSubtle} />}
      style={[styles.square, { width: width ?? '100%' }]}
    />
  );
}

const styles = StyleSheet.create({
  square: { aspectRatio: 1, backgroundColor: TOKENS.bg },
});

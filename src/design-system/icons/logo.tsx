import { Image, type ImageSourcePropType } from 'react-native';

const MARK: ImageSourcePropType = require('@assets/logo-mark.png');
const EMBLEM: ImageSourcePropType = require('@assets/logo-emblem.png');

/** The brand's logo mark, fitted into a square. */
export function Logo({ size = 40 }: { size?: number }) {
  return (
    <Image
      source={MARK}
      accessibilityLabel="Velmora"
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  );
}

/** The round emblem that stands beside the wordmark, which names the brand for both. */
export function LogoEmblem({ size }: { size: number }) {
  return (
    <Image aria-hidden source={EMBLEM} resizeMode="contain" style={{ width: size, height: size }} />
  );
}

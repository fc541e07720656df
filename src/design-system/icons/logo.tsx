import { Image } from 'react-native';

/** The brand's logo mark, fitted into a square. */
export function Logo({ size = 40 }: { size?: number }) {
  return (
    <Image
      source={require('@assets/logo-mark.png')}
      accessibilityLabel="Velmora"
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  );
}

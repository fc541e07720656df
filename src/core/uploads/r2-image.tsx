import { Image, type ImageProps } from 'expo-image';

import { useR2Url } from './use-r2-url';

interface R2ImageProps extends Omit<ImageProps, 'source'> {
  /** An object's key, or a web address. */
  src: string | null | undefined;
}

/** A stored picture. It draws nothing until its link is known. */
export function R2Image({ src, ...props }: R2ImageProps) {
  const uri = useR2Url(src);
  return <Image {...props} source={uri ? { uri } : null} />;
}

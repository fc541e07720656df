import { G, Path } from 'react-native-svg';

import { Icon, type IconProps } from './icon';

/** Three arrows chasing round a triangle on the icon grid; the stickers draw them too. */
export function RecycleArrows() {
  return [0, 120, 240].map((angle) => (
    <G key={angle} transform={`rotate(${angle} 12 13.2)`}>
      <Path d="M8.5 6.2l1.9-3.3a1.85 1.85 0 0 1 3.2 0l4.1 7.1" />
      <Path d="M14.1 9l3.6 1 1-3.6" />
    </G>
  ));
}

export function IconRecycle(props: IconProps) {
  return (
    <Icon {...props}>
      <RecycleArrows />
    </Icon>
  );
}

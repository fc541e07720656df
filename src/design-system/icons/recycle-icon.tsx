import { G, Path } from 'react-native-svg';

import { Icon, type IconProps } from './icon';

/** Three arrows chasing round a triangle on the icon grid; the stickers draw them too. */
export function RecycleArrows() {
  return [0, 120, 240].map((angle) => (
    <G key={angle} transform={`rotate(${angle} 12 13.4)`}>
      <Path d="M8.7 7.1l1.7-2.9a1.85 1.85 0 0 1 3.2 0l3.6 6.2" />
      <Path d="M13.6 9.5l3.6.9 1-3.6" />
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

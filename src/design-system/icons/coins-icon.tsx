import { Ellipse, Path } from 'react-native-svg';

import { Icon, type IconProps } from './icon';

/** Two stacks of coins, the second below and to the right of the first. */
export function IconCoins(props: IconProps) {
  return (
    <Icon {...props}>
      <Ellipse cx={9} cy={5.5} rx={6} ry={2.5} />
      <Path d="M15 5.5V8M3 5.5v8c0 1 1.3 1.8 3.2 2.2M3 9.5c0 1.1 1.7 2 4 2.4" />
      <Ellipse cx={15} cy={13} rx={6} ry={2.5} />
      <Path d="M9 13v6c0 1.4 2.7 2.5 6 2.5s6-1.1 6-2.5v-6M9 16c0 1.4 2.7 2.5 6 2.5s6-1.1 6-2.5" />
    </Icon>
  );
}

import { Circle, Path, Rect } from 'react-native-svg';

import { Icon, type IconProps } from './icon';

export function IconFacebook(props: IconProps) {
  return (
    <Icon {...props}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="M16 7h-1.25A2.75 2.75 0 0 0 12 9.75V22M9 13h6" />
    </Icon>
  );
}

export function IconInstagram(props: IconProps) {
  return (
    <Icon {...props}>
      <Rect x={2.5} y={2.5} width={19} height={19} rx={5.5} />
      <Circle cx={12} cy={12} r={4.2} />
      <Circle cx={17.2} cy={6.8} r={0.2} />
    </Icon>
  );
}

export function IconYoutube(props: IconProps) {
  return (
    <Icon {...props}>
      <Rect x={2} y={4.75} width={20} height={14.5} rx={4.5} />
      <Path d="M10 9l5.2 3L10 15z" />
    </Icon>
  );
}

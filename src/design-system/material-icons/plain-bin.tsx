import { Path } from 'react-native-svg';

import { Icon, type IconProps } from '@/design-system/icons/icon';

/** A bin without slats. Lucide draws "Trash" and "Trash2" alike, and each key needs its own glyph. */
export function PlainBin(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M3.5 6.5h17M9 6.5V3h6v3.5M5.5 6.5l1.3 13.2A2 2 0 0 0 8.8 21.5h6.4a2 2 0 0 0 2-1.8l1.3-13.2" />
    </Icon>
  );
}

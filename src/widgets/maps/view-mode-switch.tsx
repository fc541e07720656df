import type { StyleProp, ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconList, IconMapPin, SegmentedTabs } from '@/design-system';

export type ViewMode = 'list' | 'map';

interface ViewModeSwitchProps {
  mode: ViewMode;
  onChange: (mode: ViewMode) => void;
  accent: string;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The two-part switch between a list and a map of the same things. */
export function ViewModeSwitch({ mode, ...tabs }: ViewModeSwitchProps) {
  const t = useT();

  return (
    <SegmentedTabs
      {...tabs}
      value={mode}
      fontSize={12}
      segments={[
        { id: 'list', icon: IconList, label: t('Жагсаалт') },
        { id: 'map', icon: IconMapPin, label: t('Газрын зураг') },
      ]}
    />
  );
}

import { use } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton, type IconComponent } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { AdminReadOnlyContext } from '../read-only';

interface AppBarActionProps {
  icon: IconComponent;
  /** The accessible name. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Disabled in a read-only frame. */
  gated?: boolean;
}

/** A round translucent button on the console's dark chrome. */
export function AppBarAction({ disabled, gated, ...button }: AppBarActionProps) {
  const readOnly = use(AdminReadOnlyContext);
  const off = disabled || (gated && readOnly);

  return (
    <IconButton
      {...button}
      disabled={off}
      color={TOKENS.onBrand}
      background="rgba(255,255,255,0.1)"
      style={off ? styles.off : undefined}
    />
  );
}

const styles = StyleSheet.create({
  off: { opacity: 0.5 },
});

import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';

import { AdminBtn } from '../controls/admin-btn';

interface PickButtonProps<Picked> extends Omit<ComponentProps<typeof AdminBtn>, 'onPress'> {
  /** Opens the library; null when the pick is cancelled. */
  pick: () => Promise<Picked | null>;
  onPick: (picked: Picked) => void;
}

/** Opens the device's library once, however often it is pressed, and says so if that fails. */
export function PickButton<Picked>({ pick, onPick, ...button }: PickButtonProps<Picked>) {
  const toast = useToast();
  const picking = useAction(pick, 'Алдаа гарлаа.', {
    onDone: (picked) => picked && onPick(picked),
    onError: toast.error,
  });

  return <AdminBtn tone="ghost" style={styles.button} {...button} onPress={picking.run} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
});

import { useEffect } from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

interface FieldLockProps extends ViewProps {
  locked: boolean;
}

/** A form's fields, which take no press while `locked`, nor a key from a keyboard that was open. */
export function FieldLock({ locked, style, ...props }: FieldLockProps) {
  useEffect(() => {
    if (locked) Keyboard.dismiss();
  }, [locked]);

  return <View aria-disabled={locked} {...props} style={[style, locked && styles.locked]} />;
}

const styles = StyleSheet.create({
  locked: { opacity: 0.5, pointerEvents: 'none' },
});

import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdminInput } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { RevealButton } from '@/design-system/form-kit/reveal-button';

/** A password that staff set for someone else: masked until shown, and kept as typed. */
export function NewPasswordInput(input: ComponentProps<typeof AdminInput>) {
  const t = useT();
  const [revealed, setRevealed] = useState(false);

  return (
    <View style={styles.box}>
      <AdminInput
        placeholder={t('Дор хаяж 8 тэмдэгт')}
        secureTextEntry={!revealed}
        autoCapitalize="none"
        autoComplete="off"
        style={styles.input}
        {...input}
      />
      <View style={styles.reveal}>
        <RevealButton revealed={revealed} onChange={setRevealed} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  input: { paddingRight: 44 },
  reveal: { position: 'absolute', right: 13 },
});

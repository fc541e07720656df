import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import {
  IconShieldCheck,
  InlineNote,
  ModalSheet,
  PrimaryButton,
  SecondaryButton,
  TextField,
  Toggle,
} from '@/design-system';
import { SP, TYPE, type Accent } from '@/design-system/theme';

import { Row } from '../rows';
import type { QuickSignIn } from './use-quick-sign-in';

/** The switch of the biometric sign-in. Turning it on asks for the password. */
export function QuickSignInRow({ quick, accent }: { quick: QuickSignIn; accent: Accent }) {
  const t = useT();
  const [asking, setAsking] = useState(false);
  const title = t(quick.label) + t('-аар нэвтрэх');

  return (
    <>
      <Row
        icon={IconShieldCheck}
        label={title}
        sub={
          quick.on
            ? t('Асаалттай. И-мэйл, нууц үг бичихгүйгээр нэвтэрнэ.')
            : t('Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.')
        }
      >
        <Toggle
          label={title}
          accent={accent}
          on={quick.on}
          onPress={quick.on ? quick.turnOff : () => setAsking(true)}
        />
      </Row>
      {asking ? (
        <PasswordSheet
          title={title}
          accent={accent.fg}
          onSubmit={quick.enableBiometrics}
          onClose={() => setAsking(false)}
        />
      ) : null}
    </>
  );
}

interface PasswordSheetProps {
  title: string;
  accent: string;
  onSubmit: (password: string) => Promise<void>;
  onClose: () => void;
}

function PasswordSheet({ title, accent, onSubmit, onClose }: PasswordSheetProps) {
  const t = useT();
  const [password, setPassword] = useState('');
  const { run, busy, error, setError } = useAction(() => onSubmit(password), undefined, {
    hold: true,
    onDone: onClose,
  });

  function type(text: string) {
    setPassword(text);
    setError(null);
  }

  return (
    <ModalSheet title={title} onClose={onClose}>
      <View style={styles.form}>
        <Text style={TYPE.prose}>
          {t(
            'Асаахын тулд нууц үгээ баталгаажуулна уу. Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.',
          )}
        </Text>
        <TextField
          secureTextEntry
          autoCapitalize="none"
          placeholder={t('Нууц үг')}
          value={password}
          onChangeText={type}
        />
        <InlineNote>{error}</InlineNote>
        <PrimaryButton
          size="md"
          accent={accent}
          busy={busy}
          busyLabel={t('Шалгаж байна…')}
          disabled={!password}
          onPress={run}
        >
          {t('Асаах')}
        </PrimaryButton>
        <SecondaryButton size="md" onPress={onClose}>
          {t('Болих')}
        </SecondaryButton>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: SP.md },
});

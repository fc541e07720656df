import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { logOut } from '@/core/session/session';
import { useAction } from '@/core/use-action';
import { ConfirmDialog, IconLogOut, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';

/** Signs out after asking. The device's saved sign-in stays. */
export function SignOutButton({ accent }: { accent: Accent }) {
  const t = useT();
  const [asking, setAsking] = useState(false);
  const { run: doSignOut, busy } = useAction(logOut);

  return (
    <>
      <Tap onPress={() => setAsking(true)} style={styles.button} pressedStyle={styles.pressed}>
        <IconLogOut size={18} color={TOKENS.red} />
        <Text style={styles.label}>{t('Гарах')}</Text>
      </Tap>
      {asking ? (
        <ConfirmDialog
          title={t('Гарах уу?')}
          message={t('Бүртгэл хэвээр үлдэнэ. Хэзээ ч дахин нэвтэрч болно.')}
          confirmLabel={t('Гарах')}
          accent={accent.fg}
          busy={busy}
          busyLabel="…"
          onConfirm={doSignOut}
          onCancel={() => setAsking(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.sm,
    minHeight: 50,
    borderRadius: RADIUS.lg,
    borderWidth: 1,
    borderColor: TOKENS.red,
  },
  pressed: { backgroundColor: TOKENS.redSoft },
  label: { ...TYPE.heading, color: TOKENS.red },
});

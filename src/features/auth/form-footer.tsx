import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PrimaryButton, Tap } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

interface FormFooterProps {
  label: string;
  icon?: ReactNode;
  accent: string;
  busy: boolean;
  busyLabel: string;
  onSubmit: () => void;
  /** The link to the neighbouring page, such as from sign-in to sign-up. */
  link: { question: string; answer: string; onPress: () => void };
  /** Rendered between the button and the link. */
  children?: ReactNode;
}

/** The foot of a credentials page: its main button, and a link to the neighbouring page. */
export function FormFooter({
  label,
  icon,
  accent,
  busy,
  busyLabel,
  onSubmit,
  link,
  children,
}: FormFooterProps) {
  return (
    <View style={styles.footer}>
      <PrimaryButton
        accent={accent}
        busy={busy}
        busyLabel={busyLabel}
        leadingIcon={icon}
        onPress={onSubmit}
      >
        {label}
      </PrimaryButton>
      {children}
      <Tap hitSlop={8} onPress={() => link.onPress()} pressedOpacity={0.6}>
        <Text style={styles.question}>
          {link.question} <Text style={[TYPE.strongSm, { color: accent }]}>{link.answer}</Text>
        </Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: SP.xl },
  question: { ...TYPE.mutedLg, textAlign: 'center' },
});

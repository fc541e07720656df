import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { ErrorNote, HStack, IconBadge, IconMail, inputStyles, TextLink } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE, withAlpha } from '@/design-system/theme';
import { cleanCode } from '@/domain/credentials/email-code';

interface OtpStepProps {
  /** The address that the code went to. */
  email: string;
  code: string;
  onCodeChange: (code: string) => void;
  accent?: string;
  /** Seconds until a new code may be asked for. */
  resendIn: number;
  /** Reports its own failure, through `error`. */
  onResend: () => Promise<unknown>;
  onBack: () => void;
  error: string | null;
}

/** The step of a form at which the code sent by e-mail is entered. */
export function OtpStep({
  email,
  code,
  onCodeChange,
  accent = TOKENS.coral,
  resendIn,
  onResend,
  onBack,
  error,
}: OtpStepProps) {
  const t = useT();
  const [focused, setFocused] = useState(false);
  const highlight = error ? TOKENS.red : focused ? accent : null;
  const waiting = resendIn > 0;
  // A second code would void the first, and the two e-mails may arrive in either order.
  const resend = useAction(onResend, undefined, { hold: true });

  return (
    <View style={styles.step}>
      <HStack gap={SP.md}>
        <IconBadge
          icon={IconMail}
          color={accent}
          background={withAlpha(accent, 0.1)}
          radius={RADIUS.md}
        />
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={TYPE.heading}>
            {t('Баталгаажуулах код илгээлээ')}
          </Text>
          <Text style={TYPE.proseSm}>
            <Text style={styles.address}>{email}</Text> {t('хаягт 6 оронтой код илгээв.')}
          </Text>
        </View>
      </HStack>

      {/* No `maxLength`: it would cut a pasted "123 456" short before the space is dropped. */}
      <TextInput
        accessibilityLabel={t('Баталгаажуулах код')}
        autoComplete="one-time-code"
        autoFocus
        keyboardType="number-pad"
        placeholder="••••••"
        placeholderTextColor={TOKENS.inkSubtle}
        value={code}
        onChangeText={(text) => onCodeChange(cleanCode(text))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.box, highlight !== null && { borderColor: highlight, borderWidth: 1.5 }]}
      />

      <ErrorNote>{error}</ErrorNote>

      <HStack justify="space-between">
        <TextLink label={t('Буцах')} color={TOKENS.inkMuted} onPress={onBack} />
        <TextLink
          label={waiting ? `${t('Дахин илгээх')} (${resendIn}${t('с')})` : t('Кодыг дахин илгээх')}
          color={accent}
          disabled={waiting || resend.busy}
          onPress={resend.run}
        />
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: SP.lg },
  heading: { flex: 1, gap: 2 },
  address: { color: TOKENS.ink },
  box: {
    ...inputStyles,
    ...font(26, '600', TOKENS.ink, { letterSpacing: 12, textAlign: 'center' }),
    height: 60,
    borderWidth: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

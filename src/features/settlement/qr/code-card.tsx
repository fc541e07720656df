import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, HStack, IconClock, QrCode } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';

import { minutesAndSeconds } from './qr-state';

interface CodeCardProps {
  token: string;
  secondsLeft: number;
  /** A text shown over the QR code. It also hides the written code and the countdown. */
  cover?: string;
}

/** A settlement's code: as a QR, and written out for a producer who has no camera. */
export function CodeCard({ token, secondsLeft, cover }: CodeCardProps) {
  const t = useT();
  return (
    <Card style={styles.card}>
      <View>
        <QrCode value={token} label={t('Тооцооны QR')} size={220} />
        {cover ? (
          <View style={styles.cover}>
            <Text style={styles.coverText}>{t(cover)}</Text>
          </View>
        ) : null}
      </View>
      {cover ? null : (
        <>
          <Text selectable style={styles.token}>
            {token}
          </Text>
          <HStack accessibilityRole="timer" gap={5}>
            <IconClock size={14} color={TOKENS.inkMuted} />
            <Text style={TYPE.muted}>
              {t('Код')} <Text style={styles.time}>{minutesAndSeconds(secondsLeft)}</Text>{' '}
              {t('хүчинтэй')}
            </Text>
          </HStack>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SP.sm },
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    padding: SP.lg,
    backgroundColor: 'rgba(255,255,255,0.92)',
  },
  coverText: font(17, '600', TOKENS.red, { textAlign: 'center' }),
  // A fixed-width face keeps "l", "I" and "1" apart for whoever types the code.
  token: { ...TYPE.headingLg, fontFamily: 'monospace', letterSpacing: 1, textAlign: 'center' },
  time: { ...TYPE.strongXs, fontVariant: ['tabular-nums'] },
});

import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, IconBadge, IconCheck, SecondaryButton } from '@/design-system';
import { font, SP, TOKENS, TONES } from '@/design-system/theme';
import { textStyles } from '@/features/public/text-styles';

import type { Applied } from './use-volunteer-form';

/** Takes the form's place once an application has arrived. */
export function ThankYouCard({
  name,
  emailed,
  onApplyAgain,
}: Applied & { onApplyAgain: () => void }) {
  const t = useT();

  return (
    <Card style={styles.card}>
      <IconBadge icon={IconCheck} accent={TONES.brand} size={60} />
      <Text accessibilityRole="header" style={styles.title}>{`${t('Баярлалаа')}, ${name}!`}</Text>
      <Text style={[textStyles.paragraph, styles.centred]}>
        {t('Хүсэлтийг тань хүлээн авлаа. Манай баг тантай удахгүй холбогдоно.')}
      </Text>
      {emailed ? (
        <Text style={[textStyles.small, styles.centred]}>
          {t('Баталгаажуулах захидлыг таны и-мэйл хаяг руу илгээлээ.')}
        </Text>
      ) : null}
      <SecondaryButton size="sm" onPress={onApplyAgain} style={styles.again}>
        {t('Дахин бүртгүүлэх')}
      </SecondaryButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, padding: SP.xxl },
  title: font(19, '700', TOKENS.ink, { textAlign: 'center' }),
  centred: { textAlign: 'center' },
  again: { marginTop: 6 },
});

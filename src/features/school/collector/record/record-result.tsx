import { StyleSheet, Text } from 'react-native';

import { fmtMntTight, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, PrimaryButton, SecondaryButton } from '@/design-system';
import { COLLECTOR_ACCENT, font, SP } from '@/design-system/theme';
import { schoolStyles } from '@/widgets/school/styles';

import type { Recorded } from './use-recording';

/** The cash to hand over, as the server has worked it out. */
export function RecordResult({ result, onNext }: { result: Recorded; onNext: () => void }) {
  const t = useT();
  const { back } = useNav();

  return (
    <>
      <Card style={styles.card}>
        <Text style={schoolStyles.text}>{t('Сурагчид бэлнээр өгөх дүн')}</Text>
        <Text style={styles.amount}>{fmtMntTight(result.totalAmountMnt)}</Text>
        {result.points > 0 ? (
          <Text style={schoolStyles.name}>{`${t('Оноо')}: +${groupDigits(result.points)}`}</Text>
        ) : null}
      </Card>
      <PrimaryButton accent={COLLECTOR_ACCENT.fg} onPress={onNext}>
        {t('Дараагийн сурагч')}
      </PrimaryButton>
      <SecondaryButton onPress={() => back('/collector')}>{t('Ажлын дэлгэц рүү')}</SecondaryButton>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SP.sm, paddingVertical: 32 },
  amount: font(38, '700', COLLECTOR_ACCENT.fg, { letterSpacing: -1 }),
});

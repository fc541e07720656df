import { StyleSheet, Text, View } from 'react-native';

import { ACard, AdminBtn, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, IconAlertTriangle, IconBadge, IconClock, IconCoins } from '@/design-system';
import { RADIUS, SP, TOKENS, TONES } from '@/design-system/theme';

/** Says that a batch moves no money, and leads to the page that records what does. */
export function ReportOnlyNote() {
  const t = useT();
  const { go } = useNav();

  return (
    <HStack gap={SP.sm} align="flex-start">
      <IconAlertTriangle size={15} color={TOKENS.inkMuted} />
      <Text style={[TEXT.label, styles.fill]}>
        {t('Энэ нь тооцооллын тайлан — бодит шилжүүлэг')}{' '}
        <Text accessibilityRole="link" onPress={() => go('/admin/payouts')} style={TEXT.link}>
          {t('/admin/payouts (Төлбөр)')}
        </Text>{' '}
        {t('дээр хийгдэнэ.')}
      </Text>
    </HStack>
  );
}

export function NewBatchCard({ onPress }: { onPress: () => void }) {
  const t = useT();

  return (
    <ACard pad={14} style={styles.card}>
      <HStack gap={SP.md}>
        <IconBadge icon={IconClock} accent={TONES.amber} radius={RADIUS.md} />
        <View style={styles.fill}>
          <Text style={TEXT.rowTitle}>{t('Багц гар аргаар нээгддэг')}</Text>
          <Text style={TEXT.label}>
            {t('Иргэн/байгууллагын төлбөрийг “Төлбөр” цэснээс шилжүүлнэ.')}
          </Text>
        </View>
      </HStack>
      <AdminBtn leadingIcon={IconCoins} onPress={onPress}>
        {t('Багц боловсруулах')}
      </AdminBtn>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  fill: { flex: 1, gap: 2 },
});

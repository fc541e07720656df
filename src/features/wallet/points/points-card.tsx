import { StyleSheet, Text, View } from 'react-native';

import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, Divider, HStack, IconBadge, IconStar, SignedAmount } from '@/design-system';
import { RADIUS, SP, TYPE, type Accent } from '@/design-system/theme';

interface PointsCardProps {
  accent: Accent;
  balance: number;
  earned: number;
  spent: number;
}

/** The points balance, above the lifetime totals earned and spent. */
export function PointsCard({ accent, balance, earned, spent }: PointsCardProps) {
  const t = useT();

  return (
    <Card style={styles.card}>
      <Text style={TYPE.muted}>{t('Миний оноо')}</Text>
      <HStack gap={SP.md}>
        <IconBadge icon={IconStar} accent={accent} size={44} radius={RADIUS.md} />
        <Text style={TYPE.display}>{groupDigits(balance)}</Text>
      </HStack>
      <Text style={styles.note}>
        {t('Оноогоор худалдан авалтаа хөнгөлнө. Бэлэн мөнгөөр авахгүй.')}
      </Text>
      <Divider />
      <HStack>
        <Total label={t('Цуглуулсан')} points={earned} debit={false} />
        <Total label={t('Ашигласан')} points={spent} debit />
      </HStack>
    </Card>
  );
}

function Total({ label, points, debit }: { label: string; points: number; debit: boolean }) {
  return (
    <View style={styles.total}>
      <Text style={TYPE.caption}>{label}</Text>
      <SignedAmount amount={points} debit={debit} format={groupDigits} style={styles.figure} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md, marginTop: SP.lg, marginHorizontal: SP.xl, padding: 18 },
  note: { ...TYPE.caption, lineHeight: 18 },
  total: { flex: 1, gap: 2 },
  figure: { fontSize: 17 },
});

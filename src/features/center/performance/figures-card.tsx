import { StyleSheet, Text, View } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Card, Divider, Figures, HStack, IconStar } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PerformanceFigures } from '@/domain/performance/figures';

interface FiguresCardProps {
  figures: PerformanceFigures;
  loading: boolean;
  periodLabel: string;
}

/** What was paid, received and weighed in the period, and the center's rating. */
export function FiguresCard({ figures, loading, periodLabel }: FiguresCardProps) {
  const t = useT();
  const { spentMnt, ordersCompleted, kgCollected, avgRating, ratingCount } = figures;
  const known = (figure: string) => (loading ? '—' : figure);

  return (
    <Card style={styles.card}>
      <HStack gap={SP.sm} align="flex-start">
        <View style={styles.paid}>
          <Text style={TYPE.caption}>{`${periodLabel} ${t('тушаагчдад төлсөн')}`}</Text>
          <Text style={TYPE.kpi}>{known(fmtMnt(spentMnt))}</Text>
        </View>
        {ratingCount > 0 ? (
          <HStack gap={SP.xs} style={styles.rating}>
            <IconStar size={13} color={TOKENS.amber} fill={TOKENS.amber} />
            <Text style={styles.average}>{(Math.round(avgRating * 10) / 10).toFixed(1)}</Text>
            <Text style={TYPE.caption}>{`(${ratingCount})`}</Text>
          </HStack>
        ) : null}
      </HStack>
      <Divider />
      <Figures
        cells={[
          { label: t('хүлээн авсан ачилт'), value: known(String(ordersCompleted)) },
          {
            label: t('цуглуулсан жин'),
            value: known(`${Math.round(kgCollected)} ${formatUnit('kg')}`),
          },
        ]}
      />
      <Text style={TYPE.eyebrow}>
        {t('Жинд зөвхөн килограммаар авдаг материал ордог. Ширхэгээр авдаг зүйл тоологдохгүй.')}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  paid: { flex: 1, gap: 2 },
  rating: {
    paddingVertical: SP.xs,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.amberSoft,
  },
  average: { ...TYPE.bold, color: TOKENS.amber },
});

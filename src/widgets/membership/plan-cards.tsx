import { StyleSheet, View } from 'react-native';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Loaded } from '@/design-system';
import { PlanCard } from '@/design-system/form-kit/plan-card';
import type { Accent } from '@/design-system/theme';
import { planOptions, type PlanAudience } from '@/domain/membership/plan-catalogue';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import { useLandingStats } from '@/domain/platform/queries';

interface PlanCardsProps {
  audience: PlanAudience;
  accent: Accent;
  selected: SubscriptionPlan;
  onSelect: (plan: SubscriptionPlan) => void;
}

/** The plans on offer, at the prices the platform publishes now. */
export function PlanCards({ audience, accent, selected, onSelect }: PlanCardsProps) {
  const t = useT();
  const { stats, loading, error, retry } = useLandingStats();

  return (
    <Loaded loading={loading} error={error} onRetry={retry} color={accent.fg}>
      <View accessibilityRole="radiogroup" style={styles.cards}>
        {planOptions(audience, stats).map(({ id, label, priceMnt, monthlyMnt, recommended }) => {
          // Households see the test plan as one more plan; businesses see it marked as a trial.
          const trial = id === 'test' && audience === 'business';
          const badge = recommended ? 'Хамгийн их хэмнэлт' : trial && 'Тест';
          return (
            <PlanCard
              key={id}
              months={t(label)}
              total={fmtMnt(priceMnt)}
              monthly={trial ? t('Туршилтын төлбөр') : `${fmtMnt(monthlyMnt)} / ${t('сар')}`}
              badge={badge ? t(badge) : undefined}
              recommended={recommended}
              selected={id === selected}
              accent={accent}
              onPress={() => onSelect(id)}
            />
          );
        })}
      </View>
    </Loaded>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
});

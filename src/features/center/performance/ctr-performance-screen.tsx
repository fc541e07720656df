import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorState, SelectField } from '@/design-system';
import { CTR_ACCENT, SP, TYPE } from '@/design-system/theme';
import { useCurrentRates } from '@/domain/materials/queries';
import type { Period } from '@/domain/performance/figures';
import { useCenterWeeklySummary } from '@/domain/performance/queries';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { CollectedMaterials } from './collected-materials';
import { FiguresCard } from './figures-card';

/** How a buying point's month or week has gone. */
export function CtrPerformanceScreen() {
  const t = useT();
  const { back } = useNav();
  const [period, setPeriod] = useState<Period>('month');
  const { figures, loading, error, retry } = useCenterWeeklySummary(period);
  const catalogue = useCurrentRates();
  const labels = { month: t('Энэ сар'), week: t('Энэ 7 хоног') };

  return (
    <Page title={t('Гүйцэтгэл')} onBack={() => back('/ctr')}>
      <FrameScroll showsVerticalScrollIndicator={false} contentStyle={styles.body}>
        <SelectField<Period>
          title={t('Хугацаа')}
          emptyLabel={labels.month}
          accent={CTR_ACCENT.fg}
          options={[
            { id: 'month', label: labels.month },
            { id: 'week', label: labels.week },
          ]}
          value={period}
          onChange={(chosen: Period | null) => setPeriod(chosen ?? period)}
        />
        {error ? (
          <ErrorState onRetry={retry} />
        ) : (
          <>
            <FiguresCard figures={figures} loading={loading} periodLabel={labels[period]} />
            <Text accessibilityRole="header" style={styles.heading}>
              {t('Юу цуглуулсан бэ')}
            </Text>
            {catalogue.error && catalogue.materials.length === 0 ? (
              <ErrorState onRetry={catalogue.retry} />
            ) : (
              <CollectedMaterials
                materials={catalogue.materials}
                quantities={figures.byMaterial}
                loading={loading || catalogue.loading}
              />
            )}
          </>
        )}
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.md, padding: SP.lg, paddingBottom: SP.xxl },
  heading: { ...TYPE.sectionHeader, marginTop: SP.sm },
});

import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { formatRate } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useRefreshing } from '@/core/use-refreshing';
import { Card, HStack, IconChevronRight } from '@/design-system';
import { font, RADIUS, roleAccent, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { useCurrentRates } from '@/domain/materials/queries';
import { activeByName, type Material } from '@/domain/materials/records';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';
import { Shell } from '@/widgets/frames/shell';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { RATE_ART, RateRow, RateValue } from '@/widgets/materials/rate-row';
import { BreakdownModal } from '@/widgets/rates/breakdown-modal';

/** Every active material with the platform's current price. */
export function RatesScreen({ role = 'org' }: { role?: Exclude<RoleGroup, 'collector'> }) {
  const t = useT();
  const refresh = useRefreshing();
  const { materials, rates, loading, error } = useCurrentRates();
  const [breakdown, setBreakdown] = useState<Material | null>(null);
  const listed = useMemo(() => activeByName(materials), [materials]);

  return (
    <Shell role={role} showBack title={t('Бүх ханш')} contentStyle={styles.body} {...refresh}>
      <Text style={styles.intro}>
        {t(
          'Платформын өнөөдрийн үнэ. Зарим материал хэмжээгээрээ өөр үнэтэй — тэдгээрийг дарж үзнэ үү.',
        )}
      </Text>
      <Card flush>
        {listed.length === 0 && error ? <ReadFailedNote /> : null}
        {listed.length === 0 && !error ? (
          <Text style={styles.empty}>
            {loading ? t('Уншиж байна…') : t('Үнийн мэдээлэл алга.')}
          </Text>
        ) : null}
        {listed.map((material, index) => {
          const rate = rates[material.matId];
          const hasSizes = material.sizeVariants.length > 0;
          return (
            <RateRow
              key={material.matId}
              first={index === 0}
              art={<MaterialIcon material={material} index={index} size={RATE_ART} />}
              name={material.name}
              nameLines={1}
              sub={material.category}
              subLines={1}
              right={<RateValue muted={!rate}>{rate ? formatRate(material, rate) : '—'}</RateValue>}
              onPress={hasSizes ? () => setBreakdown(material) : undefined}
            >
              {hasSizes ? <SizesChip accent={roleAccent(role)} /> : null}
            </RateRow>
          );
        })}
      </Card>
      {breakdown ? (
        <BreakdownModal material={breakdown} onClose={() => setBreakdown(null)} />
      ) : null}
    </Shell>
  );
}

function SizesChip({ accent }: { accent: Accent }) {
  const t = useT();

  return (
    <HStack gap={2} style={[styles.chip, { backgroundColor: accent.soft }]}>
      <Text style={[styles.chipText, { color: accent.fg }]}>{t('Хэмжээ бүрийн үнэ харах')}</Text>
      <IconChevronRight size={12} strokeWidth={2.2} color={accent.fg} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 16, paddingBottom: 24 },
  intro: { ...TYPE.prose, paddingHorizontal: 4 },
  empty: { ...TYPE.muted, padding: 24, textAlign: 'center' },
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 6,
    paddingVertical: 3,
    paddingLeft: 8,
    paddingRight: 4,
    borderRadius: RADIUS.md,
  },
  chipText: font(11, '500', TOKENS.ink, { flexShrink: 1 }),
});

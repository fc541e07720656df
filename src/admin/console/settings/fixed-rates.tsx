import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconLock } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { BYL_FEE_RATE, PAYOUT_BYL_FEE_RATE } from '@/domain/platform/constants';
import { settings } from '@/settings';

import { SectionCard, type Collapsible } from './section-card';
import { fmtPct } from './setting-units';

const PROVIDER = settings.paymentProviderHost;
const INCOME_FEE = `${PROVIDER} шимтгэл (орлого)`;

/** The provider's fee, and the whole commission that it makes with the platform's. */
export function LockRow({ platformFeeRate }: { platformFeeRate: number }) {
  const t = useT();

  return (
    <View style={styles.panel}>
      <HStack gap={6}>
        <IconLock size={13} color={TOKENS.inkSubtle} />
        <Text style={[TEXT.hint, styles.label]}>
          {t(`${PROVIDER}-тэй холбоотой утга — зөвхөн кодоос`)}
        </Text>
      </HStack>
      <Row first label={t(INCOME_FEE)} rate={BYL_FEE_RATE} />
      <Row
        strong
        label={t('Нийт шимтгэл (byl + платформ)')}
        rate={BYL_FEE_RATE + platformFeeRate}
      />
    </View>
  );
}

/** The payment provider's rates, which are constants, not settings. */
export function ProviderRates(collapsible: Collapsible) {
  const t = useT();

  return (
    <SectionCard
      {...collapsible}
      icon={IconLock}
      accent="neutral"
      title={t(`${PROVIDER} тогтмол`)}
      sub={t('Зөвхөн кодоос. Засварлах боломжгүй.')}
    >
      <View>
        <Row first label={t(INCOME_FEE)} rate={BYL_FEE_RATE} />
        <Row label={t(`${PROVIDER} шилжүүлгийн шимтгэл (төлбөр)`)} rate={PAYOUT_BYL_FEE_RATE} />
      </View>
    </SectionCard>
  );
}

interface RowProps {
  label: string;
  rate: number;
  first?: boolean;
  strong?: boolean;
}

function Row({ label, rate, first, strong }: RowProps) {
  return (
    <HStack gap={SP.md} style={[styles.row, !first && styles.divided]}>
      <Text style={[TEXT.body, styles.label, strong && styles.strong]}>{label}</Text>
      <Text style={[TEXT.body, strong && styles.strong]}>{fmtPct(rate)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: SP.md,
    paddingBottom: SP.xs,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
  row: { paddingVertical: SP.sm },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  label: { flex: 1 },
  strong: { fontWeight: '700' },
});

import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Card,
  HStack,
  IconPackage,
  IconQr,
  IconTruck,
  InfoRow,
  PrimaryButton,
  SecondaryButton,
  StatusPill,
  Tap,
} from '@/design-system';
import {
  CTR_ACCENT,
  font,
  RADIUS,
  SP,
  SPEND_ACCENT,
  TOKENS,
  TONES,
  TYPE,
} from '@/design-system/theme';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';
import { formatWindowDate } from '@/domain/orders/windows';
import { OrderStatusPill } from '@/widgets/orders/order-status-pill';

import { Tag } from '../display/tag';
import { HaulBadge } from '../order/haul-badge';
import { HaulCompleteButton } from '../order/haul-complete-button';
import { settlementHref } from '../order/order-links';
import { firstWindowText, orderName, orderSubject, orderTitle } from '../order/order-texts';
import { useOrderPricing } from '../order/use-order-pricing';
import { jobAmount } from './jobs';

interface JobProps {
  job: PickupOrder;
  today: string;
}

/** One waiting order, with its plan, its amount and its next step. */
export function JobCard({ job, today }: JobProps) {
  const t = useT();
  const { go } = useNav();

  // The action is a sibling of the pressable part: screen readers cannot reach a nested button.
  return (
    <Card style={styles.card}>
      <Tap
        onPress={() => go(isHaul(job) ? '/ctr/active' : settlementHref(job))}
        style={styles.body}
      >
        <HStack gap={6} wrap>
          <Text numberOfLines={1} style={styles.title}>
            {orderTitle(job)}
          </Text>
          <HStack gap={6} wrap style={styles.pills}>
            {isHaul(job) ? <HaulBadge /> : null}
            {job.plannedRouteDate === today ? (
              <StatusPill tone="green">{t('маршрутад')}</StatusPill>
            ) : null}
            <OrderStatusPill status={job.status} />
          </HStack>
        </HStack>
        <Text style={TYPE.caption}>
          {dotted(orderName(job, t), orderSubject(job, t), firstWindowText(job, t))}
        </Text>
        <PlanTags job={job} today={today} />
        <AmountStrip job={job} />
      </Tap>
      <View style={styles.action}>
        <JobAction job={job} />
      </View>
    </Card>
  );
}

function PlanTags({ job, today }: JobProps) {
  const t = useT();
  const { plannedRouteDate: date, routeSequence, routeEtaClock } = job;
  const day = date === today ? t('өнөөдөр') : date && formatWindowDate(date);

  return (
    <HStack gap={6} wrap>
      {job.assignedVehicleId ? (
        <Tag tone={TONES.green} icon={IconTruck}>
          {dotted(job.assignedVehicleName ?? t('Машинд хуваарилсан'), day)}
        </Tag>
      ) : (
        <Tag tone={TONES.amber}>{t('Маршрутад ороогүй')}</Tag>
      )}
      {routeSequence === undefined ? null : (
        <Tag tone={TONES.green}>
          {dotted(`${t('зогсоол')} ${routeSequence}`, routeEtaClock && `~${routeEtaClock}`)}
        </Tag>
      )}
    </HStack>
  );
}

function AmountStrip({ job }: Pick<JobProps, 'job'>) {
  const t = useT();
  const amount = jobAmount(job, useOrderPricing().est(job));
  if (!amount) return null;
  const { fg, soft } = isHaul(job) ? SPEND_ACCENT : TONES.green;

  return (
    <InfoRow
      label={t(amount.label)}
      value={amount.prefix + fmtMntTight(amount.amountMnt)}
      style={[styles.strip, { backgroundColor: soft }]}
      labelStyle={font(12, '500', fg)}
      valueStyle={[TYPE.boldLg, { color: fg }]}
    />
  );
}

function JobAction({ job }: Pick<JobProps, 'job'>) {
  const t = useT();
  const { go } = useNav();
  const open = () => go(settlementHref(job));

  if (isHaul(job)) return <HaulCompleteButton orderId={job.orderId} size="sm" />;
  return hasOrderStatus(job, 'awaiting_verification') ? (
    <SecondaryButton size="sm" leadingIcon={<IconQr size={16} color={TOKENS.ink} />} onPress={open}>
      {t('QR харах')}
    </SecondaryButton>
  ) : (
    <PrimaryButton
      size="sm"
      accent={CTR_ACCENT.fg}
      leadingIcon={<IconPackage size={16} color={TOKENS.onBrand} />}
      onPress={open}
    >
      {t('Хүлээн авах')}
    </PrimaryButton>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  body: { gap: SP.sm, padding: 14, paddingBottom: 10 },
  // Where the line is too short for both, the pills go under the name together.
  title: { ...TYPE.strong, flexGrow: 1, maxWidth: '100%' },
  pills: { maxWidth: '100%' },
  strip: { paddingVertical: SP.sm, paddingHorizontal: SP.md, borderRadius: RADIUS.sm },
  action: { paddingHorizontal: 14, paddingBottom: 14 },
});

import { StyleSheet, Text } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { ErrorNote, ErrorState, HStack, IconClock, PrimaryButton } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { isHaul } from '@/domain/orders/haul';
import { useOrder } from '@/domain/orders/queries';
import { hasOrderStatus } from '@/domain/orders/status';
import { formatWindow, TIME_OF_DAY, type PickupWindow } from '@/domain/orders/windows';
import { Reveal } from '@/widgets/frames/reveal';
import { CtrShell } from '@/widgets/frames/shell';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { orderName } from '../order/order-texts';
import { CaptionedCard } from './captioned-card';
import { HaulPayout, OrderPrices } from './claim-prices';
import { HaulWasteDetails } from './haul-waste-details';
import { OrderLocationCard } from './order-location-card';
import { unclaimableNote } from './unclaimable-note';
import { useClaim } from './use-claim';

/** An open order in full, followed live, with the button that claims it. */
export function CtrClaimScreen({ orderId }: { orderId: string | undefined }) {
  const t = useT();
  const uid = useUid();
  const { order, loading, error, retry } = useOrder(orderId);
  const { claim, busy, problem } = useClaim();

  if (!order && !loading) {
    return (
      <CtrShell showBack title={t('Захиалга')}>
        {unlessDenied(error) ? (
          <ErrorState onRetry={retry} />
        ) : (
          <ShellEmptyState text={t('Захиалга олдсонгүй.')} />
        )}
      </CtrShell>
    );
  }

  const note = order && unclaimableNote(order, uid);
  return (
    <CtrShell
      showBack
      title={order ? orderName(order, t) : t('Захиалга')}
      contentStyle={styles.content}
    >
      {order ? <OrderLocationCard order={order} /> : null}
      {order && isHaul(order) ? (
        <>
          <HaulWasteDetails order={order} />
          <HaulPayout amount={order.centerPayoutMnt ?? 0} />
        </>
      ) : (
        <OrderPrices rows={order?.materials} />
      )}
      <CaptionedCard caption={t('Ачих боломжит цаг')}>
        {order?.preferredWindows.map((slot, index) => (
          <WindowRow key={index} slot={slot} />
        ))}
      </CaptionedCard>
      {note ? (
        <Text aria-live="polite" style={styles.note}>
          {t(note)}
        </Text>
      ) : null}
      {/* The note may arrive after the problem, and push it down again. */}
      <Reveal on={problem ? `${problem}${note}` : null} style={styles.foot}>
        <ErrorNote>{problem}</ErrorNote>
        <PrimaryButton
          accent={CTR_ACCENT.fg}
          busy={busy}
          busyLabel={t('Авч байна…')}
          disabled={!order || !hasOrderStatus(order, 'open')}
          onPress={() => order && claim(order.orderId)}
        >
          {t('Захиалга авах')}
        </PrimaryButton>
      </Reveal>
    </CtrShell>
  );
}

function WindowRow({ slot }: { slot: PickupWindow }) {
  const now = useNow();

  return (
    <HStack gap={SP.sm}>
      <IconClock size={16} color={TOKENS.inkMuted} />
      <Text style={styles.window}>{formatWindow(slot, now)}</Text>
      <Text style={TYPE.caption}>{TIME_OF_DAY.find(({ id }) => id === slot.timeOfDay)?.range}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.lg, padding: SP.lg, paddingBottom: SP.xxl },
  foot: { gap: SP.lg },
  window: { ...TYPE.plain, flex: 1 },
  note: {
    ...TYPE.muted,
    padding: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.stage,
    textAlign: 'center',
  },
});

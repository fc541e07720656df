import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, ListRow, TEXT } from '@/admin/kit';
import { fmtDay } from '@/admin/kit/format/times';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { shortId } from '@/core/format/short-id';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { SP } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { orderStatusLook } from '@/domain/orders/status';

import { haulFeeOf, offersDecline, offersRefund, owedNote } from './haul-rules';

interface HaulRowProps {
  haul: PickupOrder;
  /** The server has not confirmed the list, so this fee may have been returned already. */
  stale: boolean;
  onRefund: (haul: PickupOrder) => void;
  onDecline: (haul: PickupOrder) => void;
}

export const HaulRow = memo(function HaulRow({ haul, stale, onRefund, onDecline }: HaulRowProps) {
  const t = useT();
  const amount = `${haul.wasteAmountValue ?? '—'} ${formatUnit(haul.wasteAmountUnit || 'kg')}`;
  const owed = owedNote(haul);

  return (
    <ListRow stale={stale}>
      <HStack gap={SP.sm}>
        <View style={styles.column}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {haul.requesterName || t('Иргэн')}
          </Text>
          <Text style={TEXT.meta}>{dotted(shortId(haul.orderId, 6), haul.requesterPhone)}</Text>
        </View>
        <Text style={TEXT.amount}>{fmtMnt(haulFeeOf(haul))}</Text>
      </HStack>
      <HStack gap={SP.sm}>
        <Text style={[TEXT.body, styles.column]}>{t(haul.wasteCategory || 'Хог хаягдал')}</Text>
        <Text style={TEXT.body}>{amount}</Text>
      </HStack>
      <Progress haul={haul} />
      {owed ? <Text style={TEXT.error}>{owed}</Text> : null}
      {offersRefund(haul) ? (
        <ButtonRow>
          <AdminBtn tone="red" size="sm" disabled={stale} onPress={() => onRefund(haul)}>
            {t('Буцаах')}
          </AdminBtn>
          {offersDecline(haul) ? (
            <AdminBtn tone="ghost" size="sm" disabled={stale} onPress={() => onDecline(haul)}>
              {t('Татгалзах')}
            </AdminBtn>
          ) : null}
        </ButtonRow>
      ) : null}
    </ListRow>
  );
});

function Progress({ haul }: Pick<HaulRowProps, 'haul'>) {
  const t = useT();
  const look = orderStatusLook(haul.status);
  const center = haul.claimedByCenterName;

  return (
    <HStack gap={SP.sm}>
      {look ? (
        <StatusPill dot tone={look.tone}>
          {t(look.label)}
        </StatusPill>
      ) : null}
      <Text numberOfLines={1} style={[center ? TEXT.meta : TEXT.hint, styles.center]}>
        {center || '—'}
      </Text>
      <Text style={TEXT.meta}>{fmtDay(haul.createdAt)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  center: { flex: 1, textAlign: 'right' },
});

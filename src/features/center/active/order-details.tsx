import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dial } from '@/core/device/open-url';
import { dotted } from '@/core/format/join';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Divider, Dot, HStack, IconPhone, SecondaryButton } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import { materialColor } from '@/domain/materials/material-color';
import { orderAddressLine } from '@/domain/orders/area';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindow } from '@/domain/orders/windows';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import type { OrderPricing } from '../order/use-order-pricing';

interface OrderDetailsProps {
  order: PickupOrder;
  pricing: OrderPricing;
}

const roughly = (amount: number, unit: string | undefined) =>
  unit ? `~${amount} ${formatUnit(unit)}` : `~${amount}`;

/** What an active order's card opens to: the load, the times, the address and the phone. */
export function OrderDetails({ order, pricing }: OrderDetailsProps) {
  const t = useT();
  const { preferredWindows, requesterPhone: phone } = order;
  const address = orderAddressLine(order);

  return (
    <View style={styles.details}>
      <Divider />
      {isHaul(order) ? <Waste order={order} /> : <Materials order={order} pricing={pricing} />}
      {preferredWindows.length > 0 ? (
        <DetailGroup heading={t('Тохирсон цаг')}>
          {preferredWindows.map((slot, index) => (
            <Text key={index} style={TYPE.bodySm}>
              {formatWindow(slot)}
            </Text>
          ))}
        </DetailGroup>
      ) : null}
      {address ? (
        <DetailGroup heading={t('Хаяг')}>
          <Text style={TYPE.bodySm}>{address}</Text>
        </DetailGroup>
      ) : null}
      {phone ? (
        <SecondaryButton
          size="sm"
          leadingIcon={<IconPhone size={15} color={TOKENS.ink} />}
          onPress={() => dial(phone)}
        >
          {`${t('Залгах')} ${phone}`}
        </SecondaryButton>
      ) : null}
    </View>
  );
}

function Materials({ order, pricing }: OrderDetailsProps) {
  const t = useT();
  if (order.materials.length === 0) return null;

  return (
    <DetailGroup heading={t('Захиалсан зүйлс')}>
      {order.materials.map(({ materialId, estimatedQty, unit }, index) => {
        const material = pricing.matOf(materialId);
        return (
          <HStack key={index} gap={SP.sm}>
            {material ? (
              <MaterialIcon material={material} index={index} size={24} />
            ) : (
              <Dot size={8} color={materialColor(materialId, index)} />
            )}
            <Text numberOfLines={1} style={styles.material}>
              {pricing.matName(materialId)}
            </Text>
            <Text style={TYPE.caption}>{roughly(estimatedQty, unit)}</Text>
          </HStack>
        );
      })}
    </DetailGroup>
  );
}

function Waste({ order }: { order: PickupOrder }) {
  const t = useT();
  const { wasteAmountValue: amount, wasteDescription, wastePhotoUrls: photos } = order;

  return (
    <DetailGroup heading={t('Хогийн мэдээлэл')}>
      <Text style={TYPE.bodySm}>
        {dotted(
          t(order.wasteCategory || 'Тодорхойгүй'),
          amount === undefined ? '' : roughly(amount, order.wasteAmountUnit),
        )}
      </Text>
      {wasteDescription ? <Text style={TYPE.caption}>{wasteDescription}</Text> : null}
      {photos.length > 0 ? (
        <Text style={TYPE.caption}>{`${photos.length} ${t('зураг хавсаргасан')}`}</Text>
      ) : null}
    </DetailGroup>
  );
}

function DetailGroup({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.heading}>{heading}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: SP.md },
  section: { gap: 6 },
  heading: { ...TYPE.tagSm, color: TOKENS.inkMuted },
  material: { ...TYPE.bodySm, flex: 1 },
});

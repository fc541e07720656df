import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { pointOf } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { HStack, IconMapPin, InlineNote, Tap, TextLink } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { openPlaceInMaps } from '@/domain/addresses/maps-links';
import type { Fulfillment } from '@/domain/shop/records';

import { AddressSheet } from './address-sheet';
import type { Delivery } from './use-delivery';

interface FulfillmentProps {
  delivery: Delivery;
  accent: Accent;
}

/** The choice between delivery and pickup, and the place that goes with it. */
export function FulfillmentBlock(props: FulfillmentProps) {
  const t = useT();
  const { deliveryEnabled, fulfillment } = props.delivery;

  return (
    <>
      <HStack accessibilityRole="radiogroup" gap={SP.sm}>
        {deliveryEnabled ? <Choice {...props} id="delivery" label={t('Хүргэлт')} /> : null}
        <Choice {...props} id="pickup" label={t('Өөрөө авах')} />
      </HStack>
      {fulfillment === 'delivery' ? <Destination {...props} /> : <PickupPoint {...props} />}
    </>
  );
}

function Choice({
  id,
  label,
  delivery,
  accent,
}: FulfillmentProps & { id: Fulfillment; label: string }) {
  const chosen = delivery.fulfillment === id;

  return (
    <Tap
      accessibilityRole="radio"
      aria-checked={chosen}
      onPress={() => delivery.setFulfillment(id)}
      style={[styles.choice, chosen && { borderColor: accent.fg, backgroundColor: accent.soft }]}
    >
      <Text
        style={
          chosen ? { ...TYPE.bold, color: accent.fg } : { ...TYPE.mediumSm, color: TOKENS.inkMuted }
        }
      >
        {label}
      </Text>
    </Tap>
  );
}

function Destination({
  delivery: { place, effectiveAddr, setDeliveryAddr },
  accent,
}: FulfillmentProps) {
  const t = useT();
  const [picking, setPicking] = useState(false);

  return (
    <View style={styles.place}>
      <Text numberOfLines={2} style={[TYPE.bodySm, styles.fill]}>
        {effectiveAddr?.formatted ?? t('Хүргэх хаягаа сонгоно уу')}
      </Text>
      <TextLink
        label={t('Хаяг сонгох')}
        size={12.5}
        color={accent.fg}
        onPress={() => setPicking(true)}
      />
      {picking ? (
        <AddressSheet
          initial={place}
          accent={accent}
          onSave={setDeliveryAddr}
          onClose={() => setPicking(false)}
        />
      ) : null}
    </View>
  );
}

function PickupPoint({ delivery: { pickupAddress }, accent }: FulfillmentProps) {
  const t = useT();
  if (!pickupAddress) {
    return <InlineNote tone="info">{t('Очиж авах цэгийг админ удахгүй тохируулна.')}</InlineNote>;
  }
  const { formatted } = pickupAddress;
  const point = pointOf(pickupAddress);

  return (
    <Tap
      aria-label={`${t('Очих цэг')}: ${formatted}`}
      disabled={!point}
      pressedOpacity={0.7}
      onPress={() => point && openPlaceInMaps(point.lat, point.lng, formatted)}
      style={styles.place}
    >
      <IconMapPin size={18} color={accent.fg} />
      <View style={styles.fill}>
        <Text style={TYPE.caption}>{t('Очих цэг')}</Text>
        <Text numberOfLines={2} style={TYPE.bodySm}>
          {formatted}
        </Text>
      </View>
      {point ? <Text style={[TYPE.tagLg, { color: accent.fg }]}>{t('Зураг дээр')}</Text> : null}
    </Tap>
  );
}

const styles = StyleSheet.create({
  choice: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
  fill: { flex: 1 },
});

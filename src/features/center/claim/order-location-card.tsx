import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { distanceKm, pointOf, type LatLng } from '@/core/geo';
import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { HStack, IconMapPin, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { openInGoogleMaps } from '@/domain/addresses/maps-links';
import { useMyAddress } from '@/domain/addresses/queries';
import { orderAddressLine, orderAreaLabel } from '@/domain/orders/area';
import { orderPoint } from '@/domain/orders/distance';
import type { PickupOrder } from '@/domain/orders/records';
import { producerKindShort, producerName } from '@/domain/orders/requester';
import { DirectionsButton } from '@/widgets/maps/directions-button';
import { MapOpenInGoogleButton } from '@/widgets/maps/map-open-in-google-button';
import { WebMap } from '@/widgets/maps/web-map';

import { orderMarkers } from '../order/order-markers';
import { RequesterAvatar } from '../order/requester-avatar';
import { CaptionedCard } from './captioned-card';
import { openingView } from './opening-view';

interface OrderProps {
  order: PickupOrder;
}

/** Who placed the order, where it is and how far that is from the buying point. */
export function OrderLocationCard({ order }: OrderProps) {
  const t = useT();
  const origin = pointOf(useMyAddress().address);
  const place = orderPoint(order);
  const address = orderAddressLine(order);

  return (
    <CaptionedCard caption={t('Захиалагч, байршил')}>
      <Requester order={order} />
      <Preference order={order} />
      <Pinned color={CTR_ACCENT.fg}>
        <Text style={TYPE.headingSm}>{orderAreaLabel(order) || t('Байршил тодорхойгүй')}</Text>
        {address ? <Text style={TYPE.proseSm}>{address}</Text> : null}
        {origin && place ? (
          <Text style={TYPE.mediumXs}>
            {`${t('Танай цэгээс')} ~${distanceKm(origin, place).toFixed(1)} ${t('км')}`}
          </Text>
        ) : null}
      </Pinned>
      {place ? <Way order={order} place={place} origin={origin} /> : null}
    </CaptionedCard>
  );
}

function Requester({ order }: OrderProps) {
  const t = useT();
  const name = producerName(order);
  const kind = producerKindShort(order);
  if (!name) return null;

  return (
    <HStack gap={SP.md}>
      <RequesterAvatar order={order} size={40} />
      <View style={styles.column}>
        <Text numberOfLines={1} style={TYPE.headingSm}>
          {name}
        </Text>
        {kind ? <Text style={TYPE.proseSm}>{t(kind)}</Text> : null}
      </View>
    </HStack>
  );
}

function Preference({ order: { preferredCenterId, preferredCenterName } }: OrderProps) {
  const t = useT();
  const mine = useUid() === preferredCenterId;
  if (!preferredCenterId || !(mine || preferredCenterName)) return null;

  return (
    <Pinned color={mine ? CTR_ACCENT.fg : TOKENS.inkMuted}>
      <Text style={[TYPE.medium, mine && styles.mine]}>
        {mine
          ? t('Захиалагч танай цэгийг хүссэн')
          : `${preferredCenterName} — ${t('захиалагчийн хүссэн цэг')}`}
      </Text>
      <Text style={TYPE.proseSm}>{t('Захиалга бүх цэгт нээлттэй — түрүүлж авсан цэг авна.')}</Text>
    </Pinned>
  );
}

function Pinned({ color, children }: { color: string; children: ReactNode }) {
  return (
    <HStack gap={SP.sm} align="flex-start">
      <IconMapPin size={18} color={color} />
      <View style={styles.column}>{children}</View>
    </HStack>
  );
}

function Way({ order, place, origin }: OrderProps & { place: LatLng; origin: LatLng | null }) {
  const t = useT();

  return (
    <View>
      <Tap
        aria-label={t('Google Maps-аар харах')}
        onPress={() => void openInGoogleMaps(place.lat, place.lng)}
      >
        <View style={styles.untouchable}>
          <WebMap
            {...openingView(place, origin)}
            markers={orderMarkers(origin, [order])}
            height={180}
            borderRadius={RADIUS.md}
            interactive={false}
          />
        </View>
      </Tap>
      <MapOpenInGoogleButton {...place} accent={CTR_ACCENT.fg} />
      <DirectionsButton {...place} variant="row" accent={CTR_ACCENT.fg} style={styles.directions} />
      <Text style={styles.hint}>
        {t('Дээрх нь шулуун зай. Замын зай, хугацааг «Зам заах»-аас харна уу.')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  mine: { color: CTR_ACCENT.fg },
  untouchable: { pointerEvents: 'none' },
  directions: { marginTop: SP.md },
  hint: { ...TYPE.hint, textAlign: 'center' },
});

/*
 * Sums up the tapped center in a card: its facts, its materials and the ways to act on it. The
 * parent owns the selection and builds the link, so closing only calls onClose and the details row
 * only navigates to href. Facts and actions that a center lacks drop out one by one, without
 * leaving gaps for them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dial } from '@/core/device/open-url';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Card,
  HStack,
  IconButton,
  IconChevronRight,
  IconClock,
  IconMapPin,
  IconPhone,
  IconX,
} from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import { openPlaceInMaps } from '@/domain/addresses/maps-links';
import { centerLocationLabel } from '@/domain/centers/labels';
import type { LocatedCenter } from '@/domain/centers/records';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { OpenNowBadge } from '@/widgets/hours/open-now-badge';
import { DirectionsButton } from '@/widgets/maps/directions-button';

import { CenterAction } from './center-action';
import { IconLine } from './icon-line';
import { MaterialChips } from './material-chips';

interface SelectedCenterCardProps {
  center: LocatedCenter;
  href: string;
  accent: string;
  onClose: () => void;
}

/** The card over the map for the buying point whose marker was tapped. */
export function SelectedCenterCard({ center, href, accent, onClose }: SelectedCenterCardProps) {
  const t = useT();
  const { go } = useNav();
  const { byId } = useMaterialMap();
  const { centerName, phone } = center;
  // The address button and the directions button share these coordinates and the center's name, so
  // both lead to the same spot.
  const { lat, lng } = center.address;
  // The walk-in text is joined to the location only when the center accepts walk-ins; otherwise
  // dotted gets false in its place.
  const place = dotted(t(centerLocationLabel(center)), center.acceptsWalkIns && t('Очиж тушаах'));

  // Calling needs a phone number, so that action is absent without one, while address and
  // directions are there for every center, since a LocatedCenter has coordinates. The space-evenly
  // row then spreads two actions instead of three. The void marks the result of openPlaceInMaps as
  // deliberately not awaited. The link to the details stands outside that row, as a bar of its own
  // at the bottom.
  return (
    <Card style={styles.card}>
      <View style={styles.facts}>
        <View style={styles.head}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {centerName}
          </Text>
          <IconButton icon={IconX} label={t('Хаах')} size={24} iconSize={18} onPress={onClose} />
        </View>
        <IconLine icon={IconMapPin} text={place} lines={1} />
        <IconLine icon={IconClock} text={center.openHours} lines={1} />
        <OpenNowBadge weekHours={center.weekHours} />
      </View>
      <MaterialChips ids={center.acceptedMaterials} byId={byId} />
      <HStack wrap justify="space-evenly" style={[styles.bar, styles.actions]}>
        {phone ? (
          <CenterAction
            icon={IconPhone}
            label={t('Залгах')}
            color={TOKENS.ink}
            onPress={() => dial(phone)}
          />
        ) : null}
        <CenterAction
          icon={IconMapPin}
          label={t('Хаяг')}
          color={TOKENS.ink}
          onPress={() => void openPlaceInMaps(lat, lng, centerName)}
        />
        <DirectionsButton lat={lat} lng={lng} label={centerName} accent={accent} />
      </HStack>
      <CenterAction
        icon={IconChevronRight}
        label={t('Дэлгэрэнгүй')}
        color={TOKENS.ink}
        onPress={() => go(href)}
        style={[styles.bar, styles.onward]}
      />
    </Card>
  );
}

/**
 * The card's own padding is zero so that the chips and the hairlines of the bars reach its edges;
 * each section brings its own padding instead. The row-reverse in onward turns round the order in
 * which CenterAction lays out its icon and label.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  facts: { gap: 6, padding: 14, paddingBottom: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { ...TYPE.heading, flex: 1 },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  actions: { columnGap: 14 },
  onward: { flexDirection: 'row-reverse', gap: 2 },
});

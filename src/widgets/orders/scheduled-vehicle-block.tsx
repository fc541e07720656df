import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { dial } from '@/core/device/open-url';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { HStack, IconPhone, IconTruck, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindowDate } from '@/domain/orders/windows';

interface ScheduledVehicleBlockProps {
  /** An order with an assigned vehicle. */
  order: PickupOrder;
  accent: Accent;
  /** Adds a button for reporting a problem. */
  onReportIssue?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Tells a requester which vehicle comes for its order, when, and whom to call. */
export function ScheduledVehicleBlock({
  order,
  accent,
  onReportIssue,
  style,
}: ScheduledVehicleBlockProps) {
  const t = useT();
  const now = useNow();
  // The verb translates to an empty string, so the English text is only the day.
  const headline = order.plannedRouteDate
    ? `${formatWindowDate(order.plannedRouteDate, now)} ${t('ачина')}`.trim()
    : t('Машин товлогдлоо');
  const crew = dotted(order.assignedVehiclePlate, order.assignedDriverName);
  const phone = order.assignedDriverPhone || order.claimedByCenterPhone;

  return (
    <View style={[styles.block, { backgroundColor: accent.soft }, style]}>
      <HStack gap={6}>
        <IconTruck size={16} color={accent.fg} />
        <Text style={[styles.headline, { color: accent.fg }]}>{headline}</Text>
      </HStack>
      <View>
        <Text style={TYPE.mediumLg}>{order.assignedVehicleName || t('Машин')}</Text>
        {crew ? <Text style={styles.crew}>{crew}</Text> : null}
      </View>
      {phone || onReportIssue ? (
        <HStack wrap gap={SP.sm}>
          {phone ? (
            <Tap
              aria-label={`${t('Залгах')} ${phone}`}
              onPress={() => dial(phone)}
              style={[styles.button, styles.call]}
            >
              <IconPhone size={14} color={accent.fg} />
              <Text style={[TYPE.mediumSm, { color: accent.fg }]}>{phone}</Text>
            </Tap>
          ) : null}
          {onReportIssue ? (
            <Tap onPress={() => onReportIssue()} style={[styles.button, styles.report]}>
              <Text style={TYPE.mediumSm}>{t('Асуудал мэдэгдэх')}</Text>
            </Tap>
          ) : null}
        </HStack>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SP.sm, padding: SP.md, borderRadius: RADIUS.md },
  headline: { ...TYPE.strongSm, flexShrink: 1 },
  crew: { ...TYPE.mutedSm, marginTop: 2 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
  },
  call: { backgroundColor: TOKENS.card },
  report: { borderWidth: 1, borderColor: TOKENS.hairlineStrong },
});

import { StyleSheet, Text, View } from 'react-native';

import { dial } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import { Avatar, HStack, IconPhone, IconStar, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { PickupOrder } from '@/domain/orders/records';

interface ClaimingCenterProps {
  order: PickupOrder;
  avatarSize?: number;
}

/** The buying point that took an order, with its rating and a way to call it. */
export function ClaimingCenter({ order, avatarSize = 40 }: ClaimingCenterProps) {
  const t = useT();
  const { claimedByCenterName: name, claimedByCenterPhone: phone } = order;
  const rating = order.claimedByCenterRating;

  return (
    <HStack gap={10}>
      <Avatar tone="green" size={avatarSize} initials={name?.slice(0, 2) || 'Т'} />
      <View style={styles.who}>
        <Text numberOfLines={1} style={TYPE.strong}>
          {name ?? t('Дахивар нөөцийн цэг')}
        </Text>
        <HStack gap={SP.xs}>
          <IconStar size={12} color={TOKENS.amber} fill={TOKENS.amber} />
          <Text style={TYPE.mutedXs}>{rating ? rating.toFixed(1) : t('Шинэ')}</Text>
        </HStack>
      </View>
      {phone ? (
        <Tap onPress={() => dial(phone)} style={styles.call}>
          <IconPhone size={14} color={TOKENS.green} />
          <Text style={styles.callLabel}>{t('Залгах')}</Text>
        </Tap>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  who: { flex: 1, minWidth: 0, gap: 2 },
  call: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.greenSoft,
  },
  callLabel: { ...TYPE.strongXs, color: TOKENS.green },
});

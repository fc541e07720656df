import { StyleSheet, Text } from 'react-native';

import { dial } from '@/core/device/open-url';
import { HStack, IconPhone, Tap } from '@/design-system';
import { CTR_ACCENT, RADIUS, SP, TYPE } from '@/design-system/theme';

interface PersonLineProps {
  /** What the person is to the vehicle, translated. */
  title: string;
  name: string | undefined;
  phone: string | undefined;
}

/** Someone responsible for a vehicle, with a pill that dials them; nothing when unknown. */
export function PersonLine({ title, name, phone }: PersonLineProps) {
  if (!name && !phone) return null;

  return (
    <HStack gap={SP.sm}>
      <Text numberOfLines={1} style={styles.name}>
        <Text style={TYPE.mutedSm}>{title}</Text> {name || '—'}
      </Text>
      {phone ? (
        <Tap
          aria-label={`${title} ${phone}`}
          hitSlop={4}
          onPress={() => dial(phone)}
          style={styles.pill}
        >
          <IconPhone size={13} color={CTR_ACCENT.fg} />
          <Text style={styles.phone}>{phone}</Text>
        </Tap>
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  name: { ...TYPE.mediumXs, flex: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
    backgroundColor: CTR_ACCENT.soft,
  },
  phone: { ...TYPE.tag, color: CTR_ACCENT.fg },
});

import { StyleSheet, Text } from 'react-native';

import { TEXT } from '@/admin/kit';
import { groupDigits } from '@/core/format/numbers';
import { HStack, IconBadge, type IconComponent } from '@/design-system';
import { RADIUS, SP, TOKENS, type Accent } from '@/design-system/theme';

interface UserTypeRowProps {
  icon: IconComponent;
  label: string;
  value: number;
  tone: Accent;
  loading?: boolean;
}

/** How many accounts there are of one type. */
export function UserTypeRow({ icon, label, value, tone, loading }: UserTypeRowProps) {
  return (
    <HStack role="group" aria-label={label} gap={10} style={styles.row}>
      <IconBadge icon={icon} accent={tone} size={28} iconSize={15} radius={RADIUS.sm} />
      <Text style={[TEXT.body, styles.label]}>{label}</Text>
      <Text style={TEXT.amount}>{loading ? '…' : groupDigits(value)}</Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: SP.sm, borderBottomWidth: 0.5, borderBottomColor: TOKENS.hairline },
  label: { flex: 1 },
});

import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { Avatar, HStack, type AvatarTone } from '@/design-system';
import { SP } from '@/design-system/theme';

import { Quote } from './quote';

interface PartyCardProps {
  role: string;
  name: string;
  tone: AvatarTone;
  claim: string;
}

/** One side of a dispute, and what it claims. */
export function PartyCard({ role, name, tone, claim }: PartyCardProps) {
  return (
    <ACard pad={14} role="group" aria-label={role} style={styles.card}>
      <HStack gap={SP.md}>
        <Avatar size={40} tone={tone} initials={[...name.trim()].slice(0, 2).join('') || '?'} />
        <View style={styles.names}>
          <Text style={TEXT.meta}>{role}</Text>
          <Text numberOfLines={1} style={TEXT.heading}>
            {name}
          </Text>
        </View>
      </HStack>
      <Quote>{claim}</Quote>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  names: { flex: 1, gap: 2 },
});

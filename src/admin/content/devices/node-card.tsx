import { StyleSheet, Text } from 'react-native';

import { ACard, AdminBtn, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconImage, Picture } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';

import { ActivePill } from './node-parts';

/** The node whose level is open. */
export function NodeCard({ node, onEdit }: { node: DeviceNode; onEdit: () => void }) {
  const t = useT();
  const price = priceLabel(node);

  return (
    <ACard role="group" aria-label={node.name} style={styles.card}>
      <Picture
        uri={node.imageUrl}
        fit="contain"
        fallback={<IconImage size={36} color={TOKENS.inkSubtle} />}
        style={styles.picture}
      />
      <Text accessibilityRole="header" style={TYPE.titleSm}>
        {node.name}
      </Text>
      {node.note ? <Text style={TEXT.prose}>{node.note}</Text> : null}
      <Text style={price ? [TYPE.titleSm, styles.price] : TEXT.prose}>
        {price ?? t('Үнэгүй — зөвхөн бүлэг')}
      </Text>
      <HStack wrap gap={SP.sm} justify="space-between">
        <HStack gap={SP.sm}>
          <ActivePill active={node.active} />
          <Text style={TEXT.hint}>{`${t('эрэмбэ')} ${node.order}`}</Text>
        </HStack>
        <AdminBtn tone="ghost" size="sm" onPress={onEdit}>
          {t('Засах')}
        </AdminBtn>
      </HStack>
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  picture: { width: '100%', maxWidth: 360, aspectRatio: 4 / 3, borderRadius: RADIUS.md },
  price: { color: TOKENS.price },
});

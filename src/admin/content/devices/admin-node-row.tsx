import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, ListRow, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, IconChevronRight, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';

import { ActivePill, Thumb } from './node-parts';

interface AdminNodeRowProps {
  node: DeviceNode;
  /** How many children it has, inactive ones included. */
  inside: number;
  onOpen: (nodeId: string) => void;
  onEdit: (node: DeviceNode) => void;
  onDelete: (node: DeviceNode) => void;
}

export const AdminNodeRow = memo(function AdminNodeRow(props: AdminNodeRowProps) {
  const t = useT();
  const { node, inside, onOpen, onEdit, onDelete } = props;

  return (
    <ListRow>
      <Tap onPress={() => onOpen(node.nodeId)} style={styles.opener}>
        <Thumb uri={node.imageUrl} />
        <View style={styles.texts}>
          <HStack gap={SP.xs}>
            <Text numberOfLines={1} style={[TEXT.rowTitle, styles.shrinks]}>
              {node.name}
            </Text>
            {inside > 0 ? <Text style={TEXT.meta}>{`· ${inside} ${t('дотор')}`}</Text> : null}
            <IconChevronRight size={14} color={TOKENS.inkSubtle} />
          </HStack>
          {node.note ? (
            <Text numberOfLines={2} style={TEXT.meta}>
              {node.note}
            </Text>
          ) : null}
          <HStack wrap gap={6} justify="space-between">
            <Text style={TEXT.hint}>{`${t('эрэмбэ')} ${node.order}`}</Text>
            <HStack wrap gap={6} style={styles.shrinks}>
              <Text style={[TEXT.amount, styles.price]}>{priceLabel(node) ?? '—'}</Text>
              <ActivePill active={node.active} />
            </HStack>
          </HStack>
        </View>
      </Tap>
      <ButtonRow>
        <AdminBtn tone="ghost" size="sm" onPress={() => onEdit(node)}>
          {t('Засах')}
        </AdminBtn>
        {node.active ? (
          <AdminBtn tone="red" size="sm" onPress={() => onDelete(node)}>
            {t('Устгах')}
          </AdminBtn>
        ) : null}
      </ButtonRow>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  opener: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: SP.xs },
  shrinks: { flexShrink: 1 },
  price: { color: TOKENS.price },
});

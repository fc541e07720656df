import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, TextLink } from '@/design-system';
import { TOKENS, TYPE } from '@/design-system/theme';
import type { DeviceNode } from '@/domain/devices/records';

interface BreadcrumbProps {
  /** Top first; the last node is the one in view. */
  path: readonly DeviceNode[];
  /** The top level itself is in view. */
  atTop?: boolean;
  /** Null is the top level. */
  onOpen: (nodeId: string | null) => void;
}

export function Breadcrumb({ path, atTop, onOpen }: BreadcrumbProps) {
  const t = useT();
  const link = (label: string, nodeId: string | null) => (
    <TextLink
      label={label}
      size={13}
      weight="400"
      color={TOKENS.inkMuted}
      onPress={() => onOpen(nodeId)}
    />
  );

  return (
    <HStack wrap gap={6}>
      {atTop ? <Text style={styles.current}>{t('Бүгд')}</Text> : link(t('Бүгд'), null)}
      {path.map(({ nodeId, name }, index) => (
        <Fragment key={`${index}-${nodeId}`}>
          <Text aria-hidden style={styles.separator}>
            ›
          </Text>
          {index < path.length - 1 ? (
            link(name, nodeId)
          ) : (
            <Text style={styles.current}>{name}</Text>
          )}
        </Fragment>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  separator: { ...TYPE.muted, color: TOKENS.inkSubtle },
  current: { ...TYPE.bold, flexShrink: 1 },
});

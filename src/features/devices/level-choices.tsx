import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Card, EmptyState, IconSmartphone } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';
import { DeviceCategoryGrid } from '@/widgets/devices/device-category-grid';

import { NodeRow } from './node-row';

interface LevelChoicesProps {
  /** None at the top level. */
  node: DeviceNode | undefined;
  choices: readonly DeviceNode[];
  onOpen: (nodeId: string) => void;
}

/** The child nodes of a level, or a placeholder when it has none. */
export function LevelChoices({ node, choices, onOpen }: LevelChoicesProps) {
  const t = useT();

  if (choices.length > 0) {
    return (
      <View style={styles.level}>
        <Text accessibilityRole="header" style={styles.question}>
          {node ? t('Аль нь вэ?') : t('Юу тушаах вэ?')}
        </Text>
        {node ? (
          <Card flush>
            {choices.map((choice, index) => (
              <NodeRow
                key={choice.nodeId}
                node={choice}
                index={index}
                onPress={() => onOpen(choice.nodeId)}
              />
            ))}
          </Card>
        ) : (
          <DeviceCategoryGrid nodes={choices} onOpen={onOpen} />
        )}
      </View>
    );
  }

  if (!node) {
    return (
      <EmptyState
        icon={IconSmartphone}
        title={t('Мэдээлэл алга')}
        body={t('Үнийн жагсаалт удахгүй нэмэгдэнэ.')}
      />
    );
  }

  return priceLabel(node) ? (
    <Text style={styles.caveat}>
      {t('Энэ бол жишиг үнэ. Бодит үнийг цэг дээр хэрэгслийг харж тогтооно.')}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  level: { gap: SP.md },
  question: font(17, '700', TOKENS.ink, { letterSpacing: -0.3 }),
  caveat: { ...TYPE.proseSm, textAlign: 'center' },
});

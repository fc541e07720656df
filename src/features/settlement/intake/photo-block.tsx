import { StyleSheet, Text, View } from 'react-native';

import { formatUnit } from '@/core/format/units';
import { HStack } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { EvidenceTile, type EvidencePhotoState } from './evidence-tile';
import type { IntakeLine } from './intake-lines';

interface PhotoBlockProps {
  line: IntakeLine;
  onChange: (photo: EvidencePhotoState) => void;
  onError: (message: string) => void;
}

/** A selected line over the tile that takes its evidence photo. */
export function PhotoBlock({ line, ...tile }: PhotoBlockProps) {
  const { material, index, on, qty, photo } = line;
  return (
    <View style={on ? styles.block : styles.unselected}>
      <HStack gap={SP.sm}>
        <MaterialIcon material={material} index={index} size={24} />
        <Text numberOfLines={1} style={styles.name}>
          {material.name}
        </Text>
        <Text style={TYPE.muted}>{`${qty || '0'} ${formatUnit(material.unit)}`}</Text>
      </HStack>
      <EvidenceTile label={material.name} photo={photo} {...tile} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SP.sm },
  unselected: { display: 'none' },
  name: { ...TYPE.medium, flex: 1 },
});

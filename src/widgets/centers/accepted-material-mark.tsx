import { StyleSheet, View } from 'react-native';

import { Dot } from '@/design-system';
import { materialColor } from '@/domain/materials/material-color';
import type { MaterialsById } from '@/domain/materials/use-material-map';
import { MaterialIcon } from '@/widgets/materials/material-icon';

interface AcceptedMaterialMarkProps {
  id: string;
  index: number;
  byId: MaterialsById;
  size: number;
}

/** The tile of a material that a center buys; a coloured dot when the catalogue lacks it. */
export function AcceptedMaterialMark({ id, index, byId, size }: AcceptedMaterialMarkProps) {
  const material = byId.get(id);
  if (material) return <MaterialIcon material={material} index={index} size={size} />;

  return (
    <View style={[styles.slot, { width: size, height: size }]}>
      <Dot size={8} color={materialColor(id, index)} />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { alignItems: 'center', justifyContent: 'center' },
});

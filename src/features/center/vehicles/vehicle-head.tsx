import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { font, RADIUS, TYPE, type Accent } from '@/design-system/theme';
import type { Vehicle } from '@/domain/fleet/records';

import { vehicleDetails, vehicleName } from './vehicle-texts';

interface VehicleHeadProps {
  vehicle: Vehicle;
  /** What the tile shows of the plate. */
  letters: string;
  accent: Accent;
  /** Rendered at the right end. */
  children?: ReactNode;
}

/** A vehicle's tile, name and details. */
export function VehicleHead({ vehicle, letters, accent, children }: VehicleHeadProps) {
  const t = useT();

  return (
    <HStack gap={10}>
      <View style={[styles.tile, { backgroundColor: accent.soft }]}>
        <Text style={font(12.5, '700', accent.fg)}>{letters}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TYPE.headingSm}>
          {vehicleName(vehicle)}
        </Text>
        <Text numberOfLines={2} style={TYPE.caption}>
          {vehicleDetails(vehicle, t)}
        </Text>
      </View>
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
  },
  texts: { flex: 1, gap: 2 },
});

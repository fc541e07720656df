import { StyleSheet, View } from 'react-native';

import { cleanPlateLetters } from '@/core/format/plate';
import { useT } from '@/core/language/use-t';
import { HStack, IconButton, IconEdit, IconX } from '@/design-system';
import { RADIUS, SP, supportAccentFor, TOKENS } from '@/design-system/theme';
import type { Vehicle } from '@/domain/fleet/records';

import { PersonLine } from './person-line';
import { VehicleHead } from './vehicle-head';
import { vehicleName } from './vehicle-texts';

const SQUARE = { size: 34, radius: RADIUS.sm, color: TOKENS.inkMuted, background: TOKENS.chipBg };

interface VehicleRowProps {
  vehicle: Vehicle;
  /** Its position in the list, which tints its tile. */
  index: number;
  removing: boolean;
  onEdit: () => void;
  onRemove: () => void;
}

/** A vehicle and the people to call about it. */
export function VehicleRow({ vehicle, index, removing, onEdit, onRemove }: VehicleRowProps) {
  const t = useT();
  const name = vehicleName(vehicle);

  return (
    <View style={styles.row}>
      <VehicleHead
        vehicle={vehicle}
        letters={cleanPlateLetters(vehicle.plateNumber) || '—'}
        accent={supportAccentFor('ctr', index)}
      >
        <HStack gap={6}>
          <IconButton
            {...SQUARE}
            icon={IconEdit}
            label={`${t('Засах')}: ${name}`}
            disabled={removing}
            onPress={onEdit}
          />
          <IconButton
            {...SQUARE}
            icon={IconX}
            label={`${t('Устгах')}: ${name}`}
            disabled={removing}
            onPress={onRemove}
          />
        </HStack>
      </VehicleHead>
      <PersonLine title={t('Жолооч')} name={vehicle.driverName} phone={vehicle.driverPhone} />
      <PersonLine
        title={t('Ээлжийн')}
        name={vehicle.shiftDriverName}
        phone={vehicle.shiftDriverPhone}
      />
      <PersonLine title={t('Эзэмшигч')} name={vehicle.ownerName} phone={vehicle.ownerPhone} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: SP.sm },
});

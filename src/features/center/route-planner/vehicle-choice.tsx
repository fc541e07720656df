import { StyleSheet, Text } from 'react-native';

import { sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconTruck, ScrollArea } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

import { vehicleName } from '../vehicles/vehicle-texts';
import { CountChip } from './count-chip';
import { routeBadge, type VehiclePlan } from './route-lists';

interface VehicleChoiceProps {
  fleet: readonly VehiclePlan[];
  shown: VehiclePlan;
  onChoose: (vehicleId: string) => void;
}

/** The day's work in a line, and a chip for each vehicle. */
export function VehicleChoice({ fleet, shown, onChoose }: VehicleChoiceProps) {
  const t = useT();
  const trucks = fleet.filter((plan) => plan.stops.length > 0).length;
  const stops = sumBy(fleet, (plan) => plan.stops.length);

  return (
    <>
      {stops > 0 ? (
        <Text style={TYPE.caption}>
          {`${t('Энэ өдөр')}: ${trucks} ${t('машин', trucks)} · ${stops} ${t('зогсоол', stops)}`}
        </Text>
      ) : null}
      <ScrollArea horizontal style={styles.row} contentContainerStyle={styles.chips}>
        {fleet.map((plan) => (
          <CountChip
            key={plan.vehicle.vehicleId}
            icon={IconTruck}
            label={vehicleName(plan.vehicle) || t('Машин')}
            count={routeBadge(plan.stops)}
            selected={plan === shown}
            onPress={() => onChoose(plan.vehicle.vehicleId)}
          />
        ))}
      </ScrollArea>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -SP.lg },
  chips: { gap: SP.sm, paddingHorizontal: SP.lg },
});

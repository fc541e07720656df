import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAction } from '@/core/use-action';
import { Card, Divider, useToast } from '@/design-system';
import { deleteVehicle } from '@/domain/fleet/calls';
import type { Vehicle } from '@/domain/fleet/records';

import { VehicleForm } from './vehicle-form';
import { VehicleRow } from './vehicle-row';

/** The vehicles in one card. One at a time is edited in place, and one at a time is deleted. */
export function VehicleList({ vehicles }: { vehicles: readonly Vehicle[] }) {
  const toast = useToast();
  const [editedId, setEditedId] = useState<string | null>(null);
  const [removedId, setRemovedId] = useState<string>();

  const removal = useAction(
    (vehicleId: string) => {
      setRemovedId(vehicleId);
      return deleteVehicle({ vehicleId });
    },
    'Устгахад алдаа гарлаа.',
    { onError: toast.error },
  );
  // A save may end after another vehicle's form has been opened, which then stays open.
  const closeForm = (vehicleId: string) => setEditedId((id) => (id === vehicleId ? null : id));

  return (
    <Card style={styles.card}>
      {vehicles.map((vehicle, index) => (
        <Fragment key={vehicle.vehicleId}>
          {index > 0 ? <Divider /> : null}
          {vehicle.vehicleId === editedId ? (
            <VehicleForm vehicle={vehicle} onClose={() => closeForm(vehicle.vehicleId)} />
          ) : (
            <VehicleRow
              vehicle={vehicle}
              index={index}
              removing={removal.busy ? removedId === vehicle.vehicleId : false}
              onEdit={() => setEditedId(vehicle.vehicleId)}
              onRemove={() => removal.run(vehicle.vehicleId)}
            />
          )}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
});

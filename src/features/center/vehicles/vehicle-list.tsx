import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAction } from '@/core/use-action';
import { useRowsMoved } from '@/core/use-rows-moved';
import { Card, Divider, RowGuard, useToast } from '@/design-system';
import { deleteVehicle } from '@/domain/fleet/calls';
import type { Vehicle } from '@/domain/fleet/records';

import { VehicleForm } from './vehicle-form';
import { VehicleRow } from './vehicle-row';

/** The vehicles in one card. One at a time is edited in place, and one at a time is deleted. */
export function VehicleList({ vehicles }: { vehicles: readonly Vehicle[] }) {
  const toast = useToast();
  const [editedId, setEditedId] = useState<string | null>(null);
  const moved = useRowsMoved(vehicles.map(({ vehicleId }) => vehicleId));
  const removal = useAction(deleteVehicle, 'Устгахад алдаа гарлаа.', { onError: toast.error });

  return (
    <Card style={styles.card}>
      {vehicles.map((vehicle, index) => (
        <Fragment key={vehicle.vehicleId}>
          {index > 0 ? <Divider /> : null}
          {vehicle.vehicleId === editedId ? (
            <VehicleForm vehicle={vehicle} onClose={() => setEditedId(null)} />
          ) : (
            <RowGuard moved={moved}>
              <VehicleRow
                vehicle={vehicle}
                index={index}
                removing={removal.pending?.[0].vehicleId === vehicle.vehicleId}
                onEdit={() => setEditedId(vehicle.vehicleId)}
                onRemove={() => removal.run({ vehicleId: vehicle.vehicleId })}
              />
            </RowGuard>
          )}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
});

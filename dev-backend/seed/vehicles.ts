/*
 * Gives two collection centers their trucks. Each fleet is looked up by its owner's uid, so the
 * accounts must be defined first, and a truck's key is set within that fleet.
 */
import { ago } from '../engine/clock';
import { vehiclesOf } from '../functions/fleet/vehicles';
import { ACCOUNTS } from './accounts';

/** `center` has a fully described truck ("porter") and a bare one ("bongo"); `center2` has one ("mighty"). */
export function seedVehicles(): void {
  const fleet = vehiclesOf(ACCOUNTS.center.uid);
  fleet.set('porter', {
    plateNumber: '4821 УБА',
    name: 'Портер',
    model: 'Porter II',
    year: 2016,
    capacityKg: 1500,
    costPerKmMnt: 900,
    ownerName: 'Сүхийн Ганзориг',
    ownerPhone: '91110011',
    driverName: 'Батболд',
    driverPhone: '99223344',
    shiftDriverName: 'Төмөрөө',
    shiftDriverPhone: '88223355',
    createdAt: ago({ days: 150 }),
  });
  // Only a plate number and a date: anything that reads a truck must manage without a capacity, a
  // cost per kilometre or a driver.
  fleet.set('bongo', { plateNumber: '7350 УНӨ', createdAt: ago({ days: 40 }) });

  vehiclesOf(ACCOUNTS.center2.uid).set('mighty', {
    plateNumber: '1907 УЕХ',
    name: 'Ачаа 1',
    model: 'Mighty',
    capacityKg: 2500,
    costPerKmMnt: 1300,
    driverName: 'Энхтайван',
    driverPhone: '95667788',
    createdAt: ago({ days: 110 }),
  });
}

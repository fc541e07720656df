import { isValidPhone } from '@/core/format/phone';
import { isValidPlate } from '@/core/format/plate';
import type { Translate } from '@/core/language/translate';
import type { VehicleInput } from '@/domain/fleet/calls';
import type { Vehicle } from '@/domain/fleet/records';

const OLDEST_YEAR = 1950;

const PHONES = [
  ['ownerPhone', 'Эзэмшигчийн утас'],
  ['driverPhone', 'Жолоочийн утас'],
  ['shiftDriverPhone', 'Ээлжийн жолоочийн утас'],
] as const;

/** The form's texts for a stored vehicle; all empty for a new one. */
export function formValuesOf(vehicle: Partial<Vehicle> = {}) {
  return {
    name: vehicle.name?.trim() ?? '',
    plate: vehicle.plateNumber ?? '',
    capacity: String(vehicle.capacityKg ?? ''),
    costPerKm: String(vehicle.costPerKmMnt ?? ''),
    model: vehicle.model ?? '',
    year: String(vehicle.year ?? ''),
    ownerName: vehicle.ownerName ?? '',
    ownerPhone: vehicle.ownerPhone ?? '',
    driverName: vehicle.driverName ?? '',
    driverPhone: vehicle.driverPhone ?? '',
    shiftDriverName: vehicle.shiftDriverName ?? '',
    shiftDriverPhone: vehicle.shiftDriverPhone ?? '',
  };
}

type VehicleFormValues = ReturnType<typeof formValuesOf>;

/** The first validation error in the form, translated; null when it may be sent. */
export function vehicleProblem(
  values: VehicleFormValues,
  t: Translate,
  thisYear = new Date().getFullYear(),
): string | null {
  if (!isValidPlate(values.plate)) return t('Улсын дугаар буруу байна.');

  for (const [key, word] of PHONES) {
    if (values[key].trim() && !isValidPhone(values[key]))
      return `${t(word)} ${t('8 оронтой байх ёстой.')}`;
  }

  const year = Number(values.year);
  const plausible = year >= OLDEST_YEAR && year <= thisYear + 1;
  return values.year.trim() && !plausible ? t('Үйлдвэрлэсэн он буруу байна.') : null;
}

/** What to send. An add leaves an empty field out; an edit sends null, which clears it. */
export function vehicleInput(values: VehicleFormValues, purpose: 'add' | 'edit'): VehicleInput {
  const empty = purpose === 'edit' ? null : undefined;
  const text = (typed: string) => typed.trim() || empty;
  const number = (typed: string) => (typed.trim() ? Number(typed) : empty);

  return {
    plateNumber: values.plate.trim(),
    name: text(values.name),
    capacityKg: number(values.capacity),
    costPerKmMnt: number(values.costPerKm),
    model: text(values.model),
    year: number(values.year),
    ownerName: text(values.ownerName),
    ownerPhone: text(values.ownerPhone),
    driverName: text(values.driverName),
    driverPhone: text(values.driverPhone),
    shiftDriverName: text(values.shiftDriverName),
    shiftDriverPhone: text(values.shiftDriverPhone),
  };
}

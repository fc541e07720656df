import { dotted } from '@/core/format/join';
import { groupDigits } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import type { Vehicle } from '@/domain/fleet/records';

/** The name that the center gave the vehicle, else its plate. */
export const vehicleName = ({ name, plateNumber }: Vehicle): string => name?.trim() || plateNumber;

/** "1234 УБА · Porter II · 2016 он · 1,500 кг · 900₮/км", as far as it is known. */
export function vehicleDetails(vehicle: Vehicle, t: Translate): string {
  const { plateNumber, model, year, capacityKg, costPerKmMnt } = vehicle;
  return dotted(
    plateNumber,
    model?.trim(),
    year ? `${year} ${t('он')}`.trim() : '',
    capacityKg === undefined ? '' : `${groupDigits(capacityKg)} ${t('кг')}`,
    costPerKmMnt === undefined ? '' : `${groupDigits(costPerKmMnt)}${t('₮/км')}`,
  ).replaceAll(' · ', '\u00A0· '); // Unbreakable, so that no line starts with a dot.
}

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `users/{uid}/vehicles/{vehicleId}`: one of a buying point's vehicles. Only the server writes it. */
export const vehicleRecord = record('vehicleId', {
  vehicleId: field.text(),
  /** "1234 УБА" */
  plateNumber: field.text(),
  name: field.maybeText(),
  capacityKg: field.maybeNumber(),
  costPerKmMnt: field.maybeNumber(),
  model: field.maybeText(),
  year: field.maybeNumber(),
  ownerName: field.maybeText(),
  ownerPhone: field.maybeText(),
  driverName: field.maybeText(),
  driverPhone: field.maybeText(),
  shiftDriverName: field.maybeText(),
  shiftDriverPhone: field.maybeText(),
  createdAt: field.maybeDate(),
});
export type Vehicle = RecordOf<typeof vehicleRecord>;

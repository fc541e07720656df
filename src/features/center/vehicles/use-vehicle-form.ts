import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { addVehicle, updateVehicle } from '@/domain/fleet/calls';
import type { Vehicle } from '@/domain/fleet/records';

import {
  formValuesOf,
  vehicleInput,
  vehicleProblem,
  type VehicleFormValues,
} from './vehicle-values';

/** The form of a stored vehicle, or of a new one. Its values are taken once, when it opens. */
export function useVehicleForm(vehicle: Vehicle | undefined, onSaved: () => void) {
  const t = useT();
  const [values, setValues] = useState(() => formValuesOf(vehicle));
  const [inShifts, setInShifts] = useState(
    Boolean(vehicle?.shiftDriverName || vehicle?.shiftDriverPhone),
  );

  const change = (patch: Partial<VehicleFormValues>) =>
    setValues((current) => ({ ...current, ...patch }));

  const { run, busy, error, setError } = useAction(
    () =>
      vehicle
        ? updateVehicle({ vehicleId: vehicle.vehicleId, ...vehicleInput(values, 'edit') })
        : addVehicle(vehicleInput(values, 'add')),
    vehicle
      ? 'Хадгалахад алдаа гарлаа. Дахин оролдоно уу.'
      : 'Нэмэхэд алдаа гарлаа. Дахин оролдоно уу.',
    { onDone: onSaved },
  );

  return {
    busy,
    error,
    inShifts,
    /** The props that tie a text field to one of the values. */
    bind: (key: keyof VehicleFormValues) => ({
      value: values[key],
      onChangeText: (text: string) => change({ [key]: text }),
    }),
    toggleShifts() {
      if (inShifts) change({ shiftDriverName: '', shiftDriverPhone: '' });
      setInShifts(!inShifts);
    },
    submit() {
      const problem = vehicleProblem(values, t);
      if (problem) setError(problem);
      else void run();
    },
  };
}

export type VehicleFormState = ReturnType<typeof useVehicleForm>;

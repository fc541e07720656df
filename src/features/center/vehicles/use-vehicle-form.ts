import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useEdits } from '@/core/use-fields';
import { useNoAnswerExit } from '@/design-system';
import { addVehicle, updateVehicle } from '@/domain/fleet/calls';
import { fetchVehicle } from '@/domain/fleet/queries';
import type { Vehicle } from '@/domain/fleet/records';

import { formValuesOf, vehicleInput, vehicleProblem } from './vehicle-values';

/** The form of a stored vehicle, or of a new one. */
export function useVehicleForm(vehicle: Vehicle | undefined, onSaved: () => void) {
  const t = useT();
  const { values, set, bind, over } = useEdits(vehicle, formValuesOf);
  const [inShifts, setInShifts] = useState(
    Boolean(vehicle?.shiftDriverName || vehicle?.shiftDriverPhone),
  );

  async function save() {
    if (!vehicle) return addVehicle(vehicleInput(values, 'add'));
    const { vehicleId } = vehicle;
    const latest = (await fetchVehicle(vehicleId)) ?? vehicle;
    return updateVehicle({ vehicleId, ...vehicleInput(over(latest), 'edit') });
  }

  const { run, busy, error, setError } = useAction(
    save,
    vehicle
      ? 'Хадгалахад алдаа гарлаа. Дахин оролдоно уу.'
      : 'Нэмэхэд алдаа гарлаа. Дахин оролдоно уу.',
    { onDone: onSaved, onError: useNoAnswerExit(onSaved) },
  );

  return {
    busy,
    error,
    inShifts,
    bind,
    toggleShifts() {
      if (inShifts) set({ shiftDriverName: '', shiftDriverPhone: '' });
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

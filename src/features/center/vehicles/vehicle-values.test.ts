import { TRANSLATORS } from '@/core/language/translate';

import { formValuesOf, vehicleInput, vehicleProblem } from './vehicle-values';

const PLATE_ONLY = formValuesOf({ plateNumber: '1234 УБА' });
const BAD_YEAR = 'Үйлдвэрлэсэн он буруу байна.';

test.each([
  [{}, null],
  [{ plate: '123 УБА', year: '0' }, 'Улсын дугаар буруу байна.'],
  [{ ownerPhone: '9911223', driverPhone: '1' }, 'Эзэмшигчийн утас 8 оронтой байх ёстой.'],
  [{ year: '0' }, BAD_YEAR],
  [{ year: '1949' }, BAD_YEAR],
  [{ year: '1950' }, null],
  [{ year: '2025' }, null],
  [{ year: '2026' }, BAD_YEAR],
])('in 2024, %j gives %s', (typed, problem) => {
  expect(vehicleProblem({ ...PLATE_ONLY, ...typed }, TRANSLATORS.mn, 2024)).toBe(problem);
});

test('sends a zero, and treats blanks as empty', () => {
  const values = { ...PLATE_ONLY, name: '  ', capacity: '0' };
  expect(vehicleInput(values, 'add')).toEqual({ plateNumber: '1234 УБА', capacityKg: 0 });
  expect(vehicleInput(values, 'edit')).toMatchObject({ name: null, capacityKg: 0, year: null });
});

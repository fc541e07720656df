const MIN_AGE = 5;
const MAX_AGE = 19;

export function isPupilAge(age: number): boolean {
  return Number.isInteger(age) && age >= MIN_AGE && age <= MAX_AGE;
}

/** The validation message for an age at which nobody is a pupil, untranslated. */
export function ageProblem(age: number): string | null {
  return isPupilAge(age) ? null : 'Насаа 5-аас 19-ийн хооронд бичнэ үү.';
}

const MIN_AGE = 5;
const MAX_AGE = 19;

/** The objection to an age at which nobody is a pupil, still to be translated. */
export function ageProblem(age: number): string | null {
  return age >= MIN_AGE && age <= MAX_AGE ? null : 'Насаа 5-аас 19-ийн хооронд бичнэ үү.';
}

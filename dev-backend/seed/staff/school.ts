import { setIncluded } from '../../functions/staff/school';

/** A material that staff have taken off the pupils' list. */
export function seedExcludedMaterial(): void {
  setIncluded('copper', false);
}

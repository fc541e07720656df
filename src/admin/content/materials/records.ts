import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { MATERIAL_FIELDS, type RateCard } from '@/domain/materials/records';

/** A material with every size that is stored. A save replaces the list, so none may be dropped. */
export const storedMaterialRecord = record('matId', {
  ...MATERIAL_FIELDS,
  sizeVariants: field.list(
    v.object({ label: field.text(), priceMnt: field.maybeNumber(), icon: field.maybeText() }),
  ),
});

/** A material that has never been priced has no `rate`. */
export type PricedMaterial = RecordOf<typeof storedMaterialRecord> & { rate?: RateCard };

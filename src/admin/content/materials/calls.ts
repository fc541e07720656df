import { serverFunction } from '@/core/backend/server-function';
import type { SizeVariant } from '@/domain/materials/records';

interface MaterialDetails {
  name: string;
  unit: string;
  category?: string;
  icon?: string;
}

/** Closes the material's current rate card and opens a new one. */
export const adminSetMaterialRate = serverFunction<{
  materialId: string;
  newPricePerUnitMnt: number;
}>('adminSetMaterialRate');

export const adminCreateMaterial = serverFunction<MaterialDetails>('adminCreateMaterial');

/** Changes the fields named and keeps the others. An empty icon removes the material's own. */
export const adminUpdateMaterial = serverFunction<
  Partial<MaterialDetails> & { matId: string; sizeVariants?: SizeVariant[] }
>('adminUpdateMaterial', 'save');

/** Makes the material inactive; its rate cards and past orders stay. */
export const adminDeleteMaterial = serverFunction<{ matId: string }>('adminDeleteMaterial');

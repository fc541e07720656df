import { serverFunction } from '@/core/backend/server-function';

/** Puts the item of a rate-card material into the pupils' list, or takes it out. */
export const adminSetChildItemFromMaterial = serverFunction<{
  materialId: string;
  include: boolean;
}>('adminSetChildItemFromMaterial');

/** Saves an item with a hand-set price. Without an id, the server makes a new one. */
export const adminUpsertChildItem = serverFunction<{
  itemId?: string;
  name: string;
  unit: string;
  priceMinMnt: number;
  priceMaxMnt: number;
  order: number;
  note?: string;
}>('adminUpsertChildItem');

/** Makes the item inactive. Its record, and the hand-ins that name it, stay. */
export const adminDeleteChildItem = serverFunction<{ itemId: string }>('adminDeleteChildItem');

/** Fills an empty list with the starter items. */
export const adminSeedChildItems = serverFunction<void, { created: number }>('adminSeedChildItems');

export const adminCreateCollector = serverFunction<{
  email: string;
  password: string;
  displayName: string;
}>('adminCreateCollector');

export const adminSetUserPassword = serverFunction<{ uid: string; newPassword: string }>(
  'adminSetUserPassword',
);

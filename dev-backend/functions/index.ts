import type { Area } from '../engine/handlers';

/** Every server function, by name. */
export const serverFunctions: Area = {
  // One line an area.
};

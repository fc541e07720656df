import { createHash } from 'node:crypto';

import type { ORDER_STORIES, WALK_IN_STORIES } from './stories';

/** Screens show an id's first characters, so these look random; but they are the same in every run. */
export const fixedId = (name: string) =>
  createHash('sha256').update(name).digest('hex').slice(0, 20);

export const settlementIdFor = (story: string) => fixedId(`${story} settlement`);

export const seededOrderId = (story: keyof typeof ORDER_STORIES) => fixedId(story);

/** The id of a seeded order's verification, or of a seeded walk-in. */
export const seededSettlementId = (
  story: keyof typeof ORDER_STORIES | keyof typeof WALK_IN_STORIES,
) => settlementIdFor(story);

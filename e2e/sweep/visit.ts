import type { Translate } from '@/core/language/translate';
import { href } from '@/core/outside-text';

import { control } from '../../dev-backend/control';

export interface Visit {
  route: string;
  params?: Record<string, string>;
  /** The route lies behind a gate, which only an account in good standing passes. */
  gated?: boolean;
  /** Where a route that only forwards ends up. */
  leadsTo?: string;
  /** Where the root gate sends the account when all it can go by is the token. */
  withoutProfile?: string;
  /** What is done here, while the records are sound, so that a later route has something to show. */
  afterwards?: (app: Driver, t: Translate) => Promise<void>;
}

/** What both the browser and the Android bundle can be made to do. */
interface Driver {
  press(name: string): Promise<void>;
  doesNotSee(text: string): Promise<void>;
}

export const addressOf = ({ route, params }: Visit) => href(route, params);
export const pathOf = (visit: Visit) => addressOf(visit).replace(/\?.*/, '');
export const destinationOf = (visit: Visit) => visit.leadsTo ?? pathOf(visit);

export const plain = (...routes: string[]): Visit[] => routes.map((route) => ({ route }));
export const gated = (route: string, params?: Visit['params']): Visit => ({
  route,
  params,
  gated: true,
});
export const at = (route: string, params: Visit['params']): Visit => ({ route, params });

export function seededId(collection: string, match: Record<string, string>): string {
  const [first] = control.list(collection, match);
  if (!first) throw new Error(`The seed has no ${collection} with ${JSON.stringify(match)}.`);
  return first.id;
}

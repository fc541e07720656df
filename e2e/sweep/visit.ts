import type { Translate } from '@/core/language/translate';

import { control } from '../../dev-backend/control';
import type { App } from '../support/app';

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
  afterwards?: (app: App, t: Translate) => Promise<void>;
}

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

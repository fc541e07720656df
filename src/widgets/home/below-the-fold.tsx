import { useDeferredValue, type ReactNode } from 'react';

/**
 * The lower part of a home. It is rendered, and starts its reads, once the top has been painted.
 */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}

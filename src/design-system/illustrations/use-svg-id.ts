import { useId } from 'react';

/** An id of this picture's own, free of the signs that `url(#…)` cannot take. */
export function useSvgId(): string {
  return useId().replace(/[^A-Za-z0-9]/g, '');
}

import { useEffect, useState } from 'react';

import { serverNow } from './backend/server-clock';

const SECOND_MS = 1000;

/**
 * Whole seconds left until a moment that the server has set, never below 0. Without one it is 0 and
 * no timer runs.
 */
export function useCountdown(targetMs: number | undefined): number {
  const [now, setNow] = useState(serverNow);

  useEffect(() => {
    if (!targetMs) return;
    const timer = setInterval(() => setNow(serverNow()), SECOND_MS);
    return () => clearInterval(timer);
  }, [targetMs]);

  return targetMs ? Math.max(0, Math.floor((targetMs - now) / SECOND_MS)) : 0;
}

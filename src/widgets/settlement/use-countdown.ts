import { useEffect, useState } from 'react';

const SECOND_MS = 1000;

/** Whole seconds left until `targetMs`, never below 0. Without a target it is 0 and no timer runs. */
export function useCountdown(targetMs: number | null | undefined): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!targetMs) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND_MS);
    return () => clearInterval(timer);
  }, [targetMs]);

  return targetMs ? Math.max(0, Math.floor((targetMs - now) / SECOND_MS)) : 0;
}

import { useEffect } from 'react';
import { onForeground } from '@/core/device/foreground';
import { getCheckoutStatus } from './calls';

const WATCH_INTERVAL_MS = 4000;

/**
 * Keeps the server checking a pending checkout, for a screen that follows the live record. The
 * responses are not read: the call itself brings the record up to date.
 */
export function useCheckoutWatch(subId: string | undefined): void {
  useEffect(() => {
    if (!subId) return;
    const check = () => void getCheckoutStatus({ subId }).catch(() => undefined);
    check();
    const timer = setInterval(check, WATCH_INTERVAL_MS);
    const stopListening = onForeground(check);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [subId]);
}

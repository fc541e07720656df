import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { onForeground } from '@/core/device/foreground';
import { MINUTE_MS } from '@/core/format/calendar';

/**
 * The time in epoch milliseconds, for a screen. It is retaken every `tickMs`, when the screen comes
 * into focus and when the app returns to the foreground; a covered screen does not tick.
 */
export function useNow(tickMs = MINUTE_MS): number {
  const focused = useIsFocused();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!focused) return;
    const retake = () => setNow(Date.now());
    const catchUp = setTimeout(retake, 0);
    const ticker = setInterval(retake, tickMs);
    const stopListening = onForeground(retake);
    return () => {
      clearTimeout(catchUp);
      clearInterval(ticker);
      stopListening();
    };
  }, [focused, tickMs]);

  return now;
}

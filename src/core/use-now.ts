import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { onForeground } from '@/core/device/foreground';
import { MINUTE_MS } from '@/core/format/calendar';

/**
 * The time in epoch milliseconds, for a screen. It is retaken every minute, when the screen comes
 * into focus and when the app returns to the foreground; a covered screen does not tick.
 */
export function useNow(): number {
  const focused = useIsFocused();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!focused) return;
    const retake = () => setNow(Date.now());
    const catchUp = setTimeout(retake, 0);
    const ticker = setInterval(retake, MINUTE_MS);
    const stopListening = onForeground(retake);
    return () => {
      clearTimeout(catchUp);
      clearInterval(ticker);
      stopListening();
    };
  }, [focused]);

  return now;
}

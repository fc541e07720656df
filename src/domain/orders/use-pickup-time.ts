import { useState } from 'react';

import { useNow } from '@/core/use-now';

import { isWindowOver, nextDateOptions, type PickupWindow, type TimeOfDay } from './windows';

const DEFAULT_TIMES: ReadonlySet<TimeOfDay> = new Set(['morning', 'afternoon']);

/** A form's choice of one day among the next `dayCount`, and of times of day. Starts on tomorrow. */
export function usePickupTime(dayCount: number) {
  const [dateOptions] = useState(() => nextDateOptions(dayCount));
  const [date, setDate] = useState((dateOptions[1] ?? dateOptions[0])?.value ?? '');
  const [ticked, setTicked] = useState(DEFAULT_TIMES);
  // Draws an open form again as its times pass. What is over on this day stays ticked for another.
  useNow();
  const tods = new Set([...ticked].filter((timeOfDay) => !isWindowOver({ date, timeOfDay })));

  function toggleTod(id: TimeOfDay) {
    setTicked((current) => {
      const next = new Set(current);
      return next.delete(id) ? next : next.add(id);
    });
  }

  /** In the order in which the times were ticked. */
  const windows: PickupWindow[] = date ? [...tods].map((timeOfDay) => ({ date, timeOfDay })) : [];

  return { dateOptions, date, setDate, tods, toggleTod, windows };
}

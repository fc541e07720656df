import { usePathname } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { createTour, type TourView } from './create-tour';
import { TourOverlay } from './tour-overlay';
import { TourContext } from './use-tour';

const RESIZE_SETTLE_MS = 150;

/** Offers the guided tour to every screen and renders it above them all. */
export function TourProvider({ children }: { children: ReactNode }) {
  const [view, setView] = useState<TourView | null>(null);
  const [tour] = useState(() => createTour(setView));
  const { width, height } = useWindowDimensions();
  const windowSize = `${Math.round(width)}x${Math.round(height)}`;
  const pathname = usePathname();

  // The lit control stays usable, and the screen that it opens covers what the tour is about.
  useEffect(() => tour.controls.stop, [tour, pathname]);

  useEffect(() => {
    const timer = setTimeout(tour.remeasure, RESIZE_SETTLE_MS);
    return () => clearTimeout(timer);
  }, [tour, windowSize]);

  return (
    <TourContext value={tour.controls}>
      {children}
      {view ? <TourOverlay tour={tour} view={view} /> : null}
    </TourContext>
  );
}

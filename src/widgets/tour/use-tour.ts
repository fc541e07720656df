import { createContext, use } from 'react';

import type { TourControls } from './create-tour';

const ignore = () => {};

export const TourContext = createContext<TourControls>({
  register: () => ignore,
  start: ignore,
  stop: ignore,
});

/** The guided tour's controls, stable for the life of the app. Without a provider they do nothing. */
export function useTour(): TourControls {
  return use(TourContext);
}

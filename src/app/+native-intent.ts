import { isAwaitedReturn } from '@/domain/payments/return-link';

/** The router asks this about every link that the system hands to the app; null stays put. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }) {
  return !initial && isAwaitedReturn(path) ? null : path;
}

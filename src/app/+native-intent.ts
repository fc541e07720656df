import { appLink } from '@/core/device/app-link';
import { whenReleased } from '@/core/screen-hold';
import { isAwaitedReturn } from '@/domain/payments/return-link';

/** The router asks this about every link that the system hands to the app; null stays put. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }) {
  // Started without a link, the app is handed its bare start page, which need not be looked up.
  if (initial) return path === appLink('/') ? null : path;
  if (isAwaitedReturn(path)) return null;
  return new Promise<string>((open) => whenReleased(() => open(path)));
}

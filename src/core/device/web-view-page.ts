import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** What a screen reader calls the page. */
  title: string;
  /** An inline page needs a `baseUrl`: without an origin it can start no worker and sends no referrer. */
  source: { html: string; baseUrl: string } | { uri: string };
  /** The outside origins that the page may navigate to. */
  origins: readonly string[];
  /** Receives what an inline page passes to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /** Lets the page play video inline, unprompted and in full screen. */
  playsMedia?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Addresses that never leave the device. */
export const LOCAL_SCHEMES = ['about:', 'data:', 'blob:'];

/** The "/" after an origin keeps "tiles.example.evil.test" from passing as "tiles.example". */
export function mayNavigate(url: string, origins: readonly string[]): boolean {
  const prefixes = [...LOCAL_SCHEMES, ...origins.map((origin) => `${origin}/`)];
  return prefixes.some((prefix) => url.startsWith(prefix));
}

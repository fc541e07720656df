import type { View } from 'react-native';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

const MEASURE_TIMEOUT_MS = 900;

/** A view's rectangle in the window; null when it is gone, has no size or does not respond. */
export function measureView(view?: Pick<View, 'measureInWindow'> | null): Promise<Rect | null> {
  if (!view) return Promise.resolve(null);

  let timer: ReturnType<typeof setTimeout>;
  return new Promise<Rect | null>((resolve) => {
    timer = setTimeout(() => resolve(null), MEASURE_TIMEOUT_MS);
    view.measureInWindow((x, y, width, height) => {
      const drawn = width > 0 && height > 0 && Number.isFinite(x) && Number.isFinite(y);
      resolve(drawn ? { x, y, width, height } : null);
    });
  })
    .catch(() => null)
    .finally(() => clearTimeout(timer));
}

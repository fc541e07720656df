import script from '@assets/map/script.generated.txt';
import styles from '@assets/map/styles.generated.txt';
import { useSyncExternalStore } from 'react';

import { readAssetText } from '@/core/device/asset-text';

import type { MapLibrary } from './map-page';

/** Undefined until the load ends; null when it failed, which is final for this run. */
let library: MapLibrary | null | undefined;
let loading: Promise<void> | undefined;

async function load() {
  try {
    const [js, css] = await Promise.all([readAssetText(script), readAssetText(styles)]);
    if (!js.trim() || !css.trim()) throw new Error('The bundled map library is empty.');
    library = { js, css };
  } catch (error) {
    console.warn('[maplibre] аппын доторх санг уншиж чадсангүй:', error);
    library = null;
  }
}

function subscribe(notify: () => void) {
  let shown = true;
  loading ??= load();
  void loading.then(() => shown && notify());
  return () => {
    shown = false;
  };
}

/** The map library's script and stylesheet, loaded once for the whole run. */
export function useMaplibreLib(): MapLibrary | null | undefined {
  return useSyncExternalStore(subscribe, () => library);
}

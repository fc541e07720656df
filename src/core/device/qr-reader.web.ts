import { setZXingModuleOverrides } from 'barcode-detector';
import readerUrl from 'zxing-wasm/reader/zxing_reader.wasm';

/** Points the QR reader at the copy that ships with the app; left alone it would ask a CDN. */
export function prepareQrReader(): void {
  setZXingModuleOverrides({ locateFile: () => readerUrl });
}

/** Android's camera reads QR codes by itself; only a browser needs a reader. */
export function prepareQrReader(): void {}

import { CameraView, useCameraPermissions, type BarcodeSettings } from 'expo-camera';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { prepareQrReader } from './qr-reader';

const QR_ONLY: BarcodeSettings = { barcodeTypes: ['qr'] };

prepareQrReader();

/** The camera permission: `granted` is null while it is being determined. */
export function useCameraPermission() {
  const [permission, requestPermission] = useCameraPermissions();
  const request = useCallback(() => {
    requestPermission().catch(() => {});
  }, [requestPermission]);

  return {
    granted: permission ? permission.granted : null,
    canAskAgain: permission?.canAskAgain ?? false,
    request,
  };
}

interface QrCameraProps {
  /** Receives the text of a code again and again, for as long as the code is in view. */
  onCode: (text: string) => void;
  /** Keeps the picture running but hands over no codes. */
  paused?: boolean;
}

/** The live back camera, filling its parent and reading QR codes. A new `key` starts it afresh. */
export function QrCamera({ onCode, paused = false }: QrCameraProps) {
  // A browser's scanner keeps the first handler it is given.
  const latest = useRef(onCode);
  useEffect(() => {
    latest.current = onCode;
  });

  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      barcodeScannerSettings={QR_ONLY}
      onBarcodeScanned={paused ? undefined : ({ data }) => latest.current(data)}
    />
  );
}

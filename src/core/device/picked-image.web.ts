import type { ImagePickerAsset } from 'expo-image-picker';

import type { LocalFile } from './local-file';

/** A browser hands over the chosen file as it is. */
export function pickedImage({ uri, fileName, mimeType, fileSize }: ImagePickerAsset): LocalFile {
  return { uri, name: fileName || undefined, type: mimeType || undefined, size: fileSize };
}

/** A browser's picker reports a video's length in seconds. */
export const PICKED_DURATION_UNIT_MS = 1000;

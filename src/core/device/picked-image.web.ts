import type { ImagePickerAsset } from 'expo-image-picker';

import type { LocalFile } from './local-file';

/** A browser hands over the chosen file as it is. */
export function pickedImage({ uri, fileName, mimeType, fileSize }: ImagePickerAsset): LocalFile {
  return { uri, name: fileName || undefined, type: mimeType || undefined, size: fileSize };
}

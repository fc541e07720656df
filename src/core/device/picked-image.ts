import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

import type { LocalFile } from './local-file';

/**
 * The file that a picked image became. At any quality below 1, Android's picker re-encodes a PNG as
 * a PNG and everything else as a JPEG, but reports the name, type and size of the original.
 */
export function pickedImage({ uri, fileName }: ImagePickerAsset): LocalFile {
  const [extension, type] = uri.endsWith('.png') ? ['png', 'image/png'] : ['jpg', 'image/jpeg'];
  const name = fileName ? `${fileName.replace(/\.\w+$/, '')}.${extension}` : undefined;
  return { uri, name, type, size: new File(uri).size };
}

/** Android's picker reports a video's length in milliseconds. */
export const PICKED_DURATION_UNIT_MS = 1;

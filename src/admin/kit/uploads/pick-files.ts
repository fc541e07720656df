import { pickImage, pickImages, pickVideo } from '@/core/device/pick-image';

import { assetToFile, type MediaKind, type UploadFile } from './upload-file';

/** One image or video of the library; null when the pick is cancelled. */
export async function pickFile(kind: MediaKind): Promise<UploadFile | null> {
  const asset = await (kind === 'video' ? pickVideo() : pickImage());
  return asset && assetToFile(asset, kind);
}

/** Several images of the library; none when the pick is cancelled. */
export async function pickImageFiles(limit?: number): Promise<UploadFile[]> {
  return (await pickImages(limit)).map((asset) => assetToFile(asset, 'image'));
}

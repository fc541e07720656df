import { pickImage, pickImages, pickVideo } from '@/core/device/pick-image';

import { assetToFile, type FileDefaults, type MediaKind, type UploadFile } from './upload-file';

/** One image or video of the library; null when the pick is cancelled. */
export async function pickFile(
  kind: MediaKind,
  { quality, ...defaults }: FileDefaults & { quality?: number } = {},
): Promise<UploadFile | null> {
  const asset = await (kind === 'video' ? pickVideo() : pickImage(quality));
  return asset && assetToFile(asset, kind, defaults);
}

/** Several images of the library; null when the pick is cancelled. */
export async function pickImageFiles(limit?: number): Promise<UploadFile[] | null> {
  const assets = await pickImages(limit);
  return assets.length > 0 ? assets.map((asset) => assetToFile(asset, 'image')) : null;
}

import type { LocalFile } from '@/core/device/local-file';
import { unnamed } from '@/core/uploads/extension';
import { uploadToR2 } from '@/core/uploads/object-storage';

async function uploadPublicPhoto(
  file: LocalFile,
  purpose: 'haul' | 'sell',
  label?: string,
): Promise<string> {
  const { publicUrl } = await uploadToR2(file, purpose, { label });
  if (!publicUrl) throw new Error('Зураг хадгалахад алдаа гарлаа.');
  return publicUrl;
}

/** Resolves with the photo's public address. */
export const uploadHaulPhoto = (file: LocalFile) => uploadPublicPhoto(file, 'haul');

/** The same for a row's photo, stored by its type whatever its name. `label` is the material id. */
export const uploadSellPhoto = (file: LocalFile, label: string) =>
  uploadPublicPhoto(unnamed(file), 'sell', label);

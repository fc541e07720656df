import * as ImagePicker from 'expo-image-picker';

import type { LocalFile } from './local-file';
import { PICKED_DURATION_UNIT_MS, pickedImage } from './picked-image';

const MAX_IMAGE_BYTES = 10 * 1024 * 1024;

function firstFile({ assets }: ImagePicker.ImagePickerResult): LocalFile | null {
  const asset = assets?.[0];
  return asset ? pickedImage(asset) : null;
}

/** Lets the user choose one picture of the library; null when they cancel. */
export async function pickImage(quality = 0.8): Promise<LocalFile | null> {
  return firstFile(await ImagePicker.launchImageLibraryAsync({ mediaTypes: 'images', quality }));
}

/** Lets the user choose several pictures, any number unless limited; none when they cancel. */
export async function pickImages(limit = 0): Promise<LocalFile[]> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 0.8,
    allowsMultipleSelection: true,
    selectionLimit: limit,
  });
  // Not every picker keeps to the limit.
  return (assets ?? []).slice(0, limit || undefined).map(pickedImage);
}

/** Lets the user choose one video of the library; null when they cancel. */
export async function pickVideo(): Promise<LocalFile | null> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: 'videos',
    quality: 1,
  });
  const asset = assets?.[0];
  if (!asset) return null;

  const length = (asset.duration ?? 0) * PICKED_DURATION_UNIT_MS;
  const durationMs = Number.isFinite(length) && length > 0 ? length : undefined;
  return { uri: asset.uri, name: asset.fileName ?? undefined, type: asset.mimeType, durationMs };
}

/** Lets the user take one picture; null when they cancel or refuse the camera. */
export async function takePhoto(quality = 0.7): Promise<LocalFile | null> {
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  if (!granted) return null;
  return firstFile(await ImagePicker.launchCameraAsync({ mediaTypes: 'images', quality }));
}

/** Asks for access to the picture library; true when it is granted. */
export async function requestLibraryAccess(): Promise<boolean> {
  return (await ImagePicker.requestMediaLibraryPermissionsAsync()).granted;
}

interface ImageRule {
  maxBytes: number;
  notImage: string;
  tooLarge: string;
}

const UPLOAD_RULE: ImageRule = {
  maxBytes: MAX_IMAGE_BYTES,
  notImage: 'Зөвхөн зураг (JPG/PNG) ачаална уу.',
  tooLarge: 'Файл 10MB-аас бага байх ёстой.',
};

/** Why a picked file cannot serve as a photo, or null. A type or size that is not known passes. */
export function imageProblem({ type, size }: LocalFile, own?: Partial<ImageRule>): string | null {
  const rule = { ...UPLOAD_RULE, ...own };
  if (type && !type.startsWith('image/')) return rule.notImage;
  return size !== undefined && size > rule.maxBytes ? rule.tooLarge : null;
}

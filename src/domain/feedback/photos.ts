import type { LocalFile } from '@/core/device/local-file';
import { unnamed } from '@/core/uploads/extension';
import { uploadToR2 } from '@/core/uploads/object-storage';

/** Resolves with the photo's key. */
export async function uploadFeedbackPhoto(file: LocalFile): Promise<string> {
  return (await uploadToR2(unnamed(file), 'feedback')).key;
}

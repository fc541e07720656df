import type { LocalFile } from '@/core/device/local-file';
import { uploadToR2 } from '@/core/uploads/object-storage';

/** Resolves with the photo's key. The file's name is left out, so its type decides the extension. */
export async function uploadFeedbackPhoto({ uri, type }: LocalFile): Promise<string> {
  return (await uploadToR2({ uri, type }, 'feedback')).key;
}

import type { LocalFile } from '@/core/device/local-file';
import { uploadToR2 } from '@/core/uploads/object-storage';

/** Evidence is private: this resolves with the storage key, which is what a settlement keeps. */
export async function uploadEvidencePhoto({ name: _, ...unnamed }: LocalFile): Promise<string> {
  return (await uploadToR2(unnamed, 'evidence')).key;
}

import type { LocalFile } from '@/core/device/local-file';
import { unnamed } from '@/core/uploads/extension';
import { uploadToR2 } from '@/core/uploads/object-storage';

/** Evidence is private: this resolves with the storage key, which is what a settlement keeps. */
export async function uploadEvidencePhoto(file: LocalFile): Promise<string> {
  return (await uploadToR2(unnamed(file), 'evidence')).key;
}

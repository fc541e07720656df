import { serverFunction } from '@/core/backend/server-function';

export type UploadPurpose = 'kyc' | 'evidence' | 'feedback' | 'haul' | 'sell';

export interface R2UploadResult {
  /** What a private upload keeps, to be turned into a download link later. */
  key: string;
  bucket: string;
  /** What a public upload keeps; empty for a private one. */
  publicUrl: string;
}

interface R2UploadGrant extends R2UploadResult {
  uploadUrl: string;
  /** The type that the link was signed for. */
  contentType?: string;
}

export interface CloudinarySignature {
  cloudName: string;
  apiKey: string;
  timestamp: number;
  signature: string;
  folder: string;
}

export const getR2UploadUrl = serverFunction<
  { purpose: UploadPurpose; ext: string; contentType: string; label?: string },
  R2UploadGrant
>('getR2UploadUrl', 'ask');

export const getR2DownloadUrl = serverFunction<{ key: string }, { url: string }>(
  'getR2DownloadUrl',
  'ask',
);

export const getAvatarUploadSignature = serverFunction<void, CloudinarySignature>(
  'getAvatarUploadSignature',
  'ask',
);

import { serverFunction } from '@/core/backend/server-function';
import type { CloudinarySignature } from '@/core/uploads/calls';

export const getCloudinaryUploadSignature = serverFunction<{ folder: string }, CloudinarySignature>(
  'getCloudinaryUploadSignature',
  'ask',
);

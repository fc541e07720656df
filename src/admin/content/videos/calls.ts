import { serverFunction } from '@/core/backend/server-function';

/** Creates the video under its id, or changes the fields named and keeps the others. */
export const adminUpsertVideo = serverFunction<{
  videoId: string;
  title: string;
  description?: string;
  source?: 'cloudinary';
  publicId?: string;
  url: string;
  mime?: string;
  thumbnailUrl?: string;
  thumbnailPublicId?: string;
  order?: number;
  published: boolean;
}>('adminUpsertVideo', 'save');

/** Removes the record and its files. */
export const adminDeleteVideo = serverFunction<{ videoId: string }>('adminDeleteVideo');

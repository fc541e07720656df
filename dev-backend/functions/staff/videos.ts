import type * as calls from '@/admin/content/videos/calls';

import { collection } from '../../engine/collection';
import { deleteMediaFolder } from '../../engine/files';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { staffFunction } from './staff-function';

type StoredVideo = Omit<Parameters<typeof calls.adminUpsertVideo>[0], 'videoId'>;

export const videos = collection<StoredVideo>('videos');

export const videoFunctions: Handlers<typeof calls> = {
  adminUpsertVideo: staffFunction(({ videoId, ...fields }, staff) => {
    if (!fields.title || !fields.url) refuse('invalid-argument', 'Гарчиг, видео шаардлагатай.');
    videos.upsert(videoId, fields);
    staff.describe({ targetType: 'video', targetId: videoId });
  }, 'video.upsert'),

  adminDeleteVideo: staffFunction(({ videoId }, staff) => {
    videos.require(videoId, 'Видео олдсонгүй.');
    videos.delete(videoId);
    deleteMediaFolder(`videos/${videoId}`);
    staff.describe({ targetType: 'video', targetId: videoId });
  }, 'video.delete'),
};

import { isKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import type { VideoEntry } from '@/domain/media/records';

export interface VideoDraft {
  title: string;
  description: string;
  order: string;
  video: UploadFile | null;
  cover: UploadFile | null;
}

export const BLANK_VIDEO: VideoDraft = {
  title: '',
  description: '',
  order: '',
  video: null,
  cover: null,
};

/** Why the draft cannot be saved, or null. */
export function draftProblem({ title, video, cover }: VideoDraft): string | null {
  if (!title.trim()) return 'Гарчиг оруулна уу.';
  if (!video) return 'Видео файл сонгоно уу.';
  if (!isKind(video, 'video')) return 'Зөвхөн видео файл оруулна уу.';
  return cover && !isKind(cover, 'image') ? 'Cover нь зураг файл байх ёстой.' : null;
}

/** Where the file is kept. Videos from before the media service have neither field. */
export function storageLabel({ source, publicId }: VideoEntry): string {
  return source === 'cloudinary' || publicId ? 'Cloudinary' : 'Firebase';
}

/** The status is matched in Mongolian, whatever the language. */
export const searchTexts = (video: VideoEntry) => [
  video.title,
  video.description,
  video.videoId,
  storageLabel(video),
  video.published ? 'нийтэлсэн' : 'нуусан',
  video.order ?? 0,
];

import { isKind, type UploadFile } from './upload-file';
import type { Upload } from './use-upload';

export function coverProblem(cover: UploadFile | null): string | null {
  return cover && !isKind(cover, 'image') ? 'Нүүр зураг нь зураг файл байх ёстой.' : null;
}

/** Uploads a picked cover and returns its fields. With none picked, the stored one stays. */
export async function uploadCover(cover: UploadFile | null, folder: string, upload: Upload) {
  const uploaded = cover && (await upload(cover, folder));
  return { coverUrl: uploaded?.url, coverPublicId: uploaded?.publicId };
}

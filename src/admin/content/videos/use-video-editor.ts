import { useEditor } from '@/admin/kit';
import { numberOrNone, textOrNone } from '@/admin/kit/format/field-texts';
import { useT } from '@/core/language/use-t';

import { adminDeleteVideo, adminUpsertVideo } from './calls';
import { useVideos } from './queries';
import { BLANK_VIDEO, draftProblem } from './video-rules';

/** A video is added once; after that it can only be published, hidden or deleted. */
export function useVideoEditor() {
  const t = useT();

  return useEditor({
    ...useVideos(),
    blank: BLANK_VIDEO,
    valuesOf: () => BLANK_VIDEO,
    check: draftProblem,
    async save({ video: file, cover: picture }, { id, upload }) {
      if (!file) throw new Error('Видео файл сонгоно уу.');
      const folder = `videos/${id}`;
      const video = await upload(file, folder, { kind: 'video' });
      const cover = picture && (await upload(picture, folder, { silent: true }));

      return ({ title, description, order }, live) =>
        adminUpsertVideo({
          videoId: id,
          title: title.trim(),
          description: textOrNone(description),
          source: 'cloudinary',
          publicId: video.publicId,
          url: video.url,
          mime: file.type,
          thumbnailUrl: cover?.url,
          thumbnailPublicId: cover?.publicId,
          order: numberOrNone(order),
          published: live?.published ?? true,
        });
    },
    saved: t('Видео хадгалагдлаа'),
    switching: {
      isOn: ({ published }) => published,
      act: ({ videoId, title, url, order }, published) =>
        adminUpsertVideo({ videoId, title, url, published, order }),
      done: t('Видео хадгалагдлаа'),
    },
    removal: {
      act: ({ videoId }) => adminDeleteVideo({ videoId }),
      done: t('Видео устгагдлаа'),
    },
  });
}

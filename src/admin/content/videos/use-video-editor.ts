import { useEditor, type FormContext } from '@/admin/kit';
import { numberOrNone, textOrNone } from '@/admin/kit/format/field-texts';
import { useT } from '@/core/language/use-t';
import type { VideoEntry } from '@/domain/media/records';

import { adminDeleteVideo, adminUpsertVideo } from './calls';
import { useVideos } from './queries';
import { BLANK_VIDEO, draftProblem, type VideoDraft } from './video-rules';

/** The record is written only once both files are up. */
async function addVideo(
  draft: VideoDraft,
  { id, upload, write }: FormContext<VideoEntry, VideoDraft>,
) {
  const { video: file } = draft;
  if (!file) return;
  const folder = `videos/${id}`;
  const video = await upload(file, folder, { kind: 'video' });
  const cover = draft.cover && (await upload(draft.cover, folder, { silent: true }));

  await write((_, live) =>
    adminUpsertVideo({
      videoId: id,
      title: draft.title.trim(),
      description: textOrNone(draft.description),
      source: 'cloudinary',
      publicId: video.publicId,
      url: video.url,
      mime: file.type,
      thumbnailUrl: cover?.url,
      thumbnailPublicId: cover?.publicId,
      order: numberOrNone(draft.order),
      published: live?.published ?? true,
    }),
  );
}

/** A video is added once; after that it can only be published, hidden or deleted. */
export function useVideoEditor() {
  const t = useT();

  return useEditor({
    ...useVideos(),
    blank: BLANK_VIDEO,
    valuesOf: () => BLANK_VIDEO,
    check: draftProblem,
    save: addVideo,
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

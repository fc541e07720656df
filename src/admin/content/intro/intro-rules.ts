import { textOrNone } from '@/admin/kit/format/field-texts';
import { isKind, type MediaKind, type UploadFile } from '@/admin/kit/uploads/upload-file';
import type { Upload } from '@/admin/kit/uploads/use-upload';
import { pad2 } from '@/core/format/calendar';
import type { IntroMediaItem } from '@/domain/platform/records';

export const INTRO_AUDIENCES = [
  { key: 'regular', label: 'Иргэн', subLabel: 'Энгийн хэрэглэгч' },
  { key: 'org', label: 'ААН', subLabel: 'Аж ахуйн нэгж' },
  { key: 'soh', label: 'СӨХ', subLabel: 'Орон сууцны хороолол' },
  { key: 'center', label: 'Цэг', subLabel: 'Дахивар нөөцийн цэг' },
] as const;
export type IntroAudience = (typeof INTRO_AUDIENCES)[number];

export interface IntroDraft {
  kind: MediaKind;
  url: string;
  title: string;
  durationLabel: string;
  storedPoster: string;
  file: UploadFile | null;
  poster: UploadFile | null;
}

export function draftOf(item?: IntroMediaItem): IntroDraft {
  return {
    kind: item?.kind ?? 'video',
    url: item?.url ?? '',
    title: item?.title ?? '',
    durationLabel: item?.durationLabel ?? '',
    storedPoster: item?.poster ?? '',
    file: null,
    poster: null,
  };
}

const WRONG_FILE = {
  video: 'Видео төрөлд зөвхөн видео файл оруулна уу.',
  image: 'Зураг төрөлд зөвхөн зураг файл оруулна уу.',
};

/** Why the draft cannot be saved, or null. A picked file's address replaces the typed one. */
export function draftProblem({ kind, url, file, poster }: IntroDraft): string | null {
  if (file && !isKind(file, kind)) return WRONG_FILE[kind];
  if (poster && !isKind(poster, 'image')) return 'Постер нь зураг файл байх ёстой.';
  if (file) return null;
  if (!url.trim()) return 'Файл сонгох эсвэл URL оруулна уу.';
  return /^https?:\/\/\S+$/i.test(url.trim()) ? null : 'URL буруу байна. Бүтэн линк оруулна уу.';
}

/** "62:05" */
function formatDuration(seconds: number): string {
  const whole = Math.round(seconds);
  return `${Math.floor(whole / 60)}:${pad2(whole % 60)}`;
}

/** Uploads what was picked and returns the draft with its addresses. */
export async function uploadFiles(
  draft: IntroDraft,
  folder: string,
  upload: Upload,
): Promise<IntroDraft> {
  const { kind, file, poster } = draft;
  const media = file && (await upload(file, folder, { kind }));
  const still = kind === 'video' && poster && (await upload(poster, folder, { silent: true }));
  const measured = media?.duration ? formatDuration(media.duration) : '';

  return {
    ...draft,
    url: media ? media.url : draft.url,
    durationLabel: draft.durationLabel.trim() || measured,
    storedPoster: still ? still.url : draft.storedPoster,
    file: null,
    poster: null,
  };
}

/** The item to store. A picture has neither a length nor a poster. */
export function itemOf({ kind, ...draft }: IntroDraft): IntroMediaItem {
  const item = { kind, url: draft.url.trim(), title: textOrNone(draft.title) };
  if (kind === 'image') return item;
  return {
    ...item,
    durationLabel: textOrNone(draft.durationLabel),
    poster: textOrNone(draft.storedPoster),
  };
}

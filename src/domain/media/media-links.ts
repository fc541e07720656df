import type { IntroMediaItem } from '@/domain/platform/records';
import { settings } from '@/settings';

/** A host name holds no character but the dot that a pattern would misread. */
const hostPattern = (host: string) => host.replaceAll('.', '\\.');

const VIDEO_ID_PATTERNS = [
  new RegExp(`${hostPattern(settings.videoShortLinkHost)}/([\\w-]{11})`),
  /[?&]v=([\w-]{11})/,
  /\/(?:embed|shorts|v)\/([\w-]{11})/,
];

const UPLOADED_VIDEO = new RegExp(
  `^(https?://${hostPattern(settings.mediaDeliveryHost)}/[^/]+/video/upload/)([^?#]*?)(\\.[A-Za-z0-9]+)?([?#].*)?$`,
);

const PLAYABLE_EXTENSIONS = ['.mp4', '.m3u8', '.mpd'];

function parseUploadedVideo(url: string | undefined) {
  const [, prefix, path = '', extension = '', tail = ''] = UPLOADED_VIDEO.exec(url ?? '') ?? [];
  return prefix ? { prefix, path, extension, tail } : null;
}

/** The id in any of the video host's forms of link. */
export function youtubeId(url: string | undefined): string | null {
  return VIDEO_ID_PATTERNS.map((pattern) => pattern.exec(url ?? '')?.[1]).find(Boolean) ?? null;
}

/** Asks the media service for an MP4 of an upload that a phone might not play. */
export function playableVideoUrl(url: string): string {
  const video = parseUploadedVideo(url);
  if (!video || PLAYABLE_EXTENSIONS.includes(video.extension.toLowerCase())) return url;
  return `${video.prefix}${video.path}.mp4${video.tail}`;
}

/** The frame two seconds into a video of the media service. */
export function cloudinaryPosterUrl(url: string | undefined): string | null {
  const video = parseUploadedVideo(url);
  return video && `${video.prefix}so_2/${video.path}.jpg`;
}

/** The picture that stands for an intro video: its own poster, else a still from where it is kept. */
export function introPosterUrl({
  kind,
  url,
  poster,
}: Pick<IntroMediaItem, 'kind' | 'url' | 'poster'>): string | null {
  if (poster) return poster;
  if (kind !== 'video') return null;
  const id = youtubeId(url);
  return id ? `${settings.videoThumbnailUrl}/vi/${id}/hqdefault.jpg` : cloudinaryPosterUrl(url);
}

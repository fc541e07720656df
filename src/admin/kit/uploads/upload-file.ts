import type { LocalFile } from '@/core/device/local-file';

export type MediaKind = 'image' | 'video';

/** A picked file with the name and type that the media service asks for. */
export interface UploadFile {
  uri: string;
  name: string;
  type: string;
}

const DEFAULT_TYPE = { image: 'image/jpeg', video: 'video/mp4' };

export function assetToFile({ uri, name, type }: LocalFile, kind: MediaKind): UploadFile {
  return { uri, name: name || uri.split('/').at(-1) || 'upload', type: type || DEFAULT_TYPE[kind] };
}

export const isKind = (file: UploadFile, kind: MediaKind) => file.type.startsWith(`${kind}/`);

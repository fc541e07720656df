import type { LocalFile } from '@/core/device/local-file';

export type MediaKind = 'image' | 'video';

/** A picked file with the name and type that the media service asks for. */
export interface UploadFile extends LocalFile {
  name: string;
  type: string;
}

/** What stands in for a name or type that the picker does not report. */
export type FileDefaults = Partial<Pick<UploadFile, 'name' | 'type'>>;

const DEFAULT_TYPE = { image: 'image/jpeg', video: 'video/mp4' };

export function assetToFile(
  asset: LocalFile,
  kind: MediaKind,
  { name = 'upload', type = DEFAULT_TYPE[kind] }: FileDefaults = {},
): UploadFile {
  return {
    ...asset,
    name: asset.name || asset.uri.split('/').at(-1) || name,
    type: asset.type || type,
  };
}

export const isKind = (file: UploadFile, kind: MediaKind) => file.type.startsWith(`${kind}/`);

import type { LocalFile } from '@/core/device/local-file';

const FALLBACK = 'webp';
const MAX_LENGTH = 5;

function extFromName(name = ''): string | undefined {
  return /\.([a-z0-9]{1,5})$/i.exec(name)?.[1]?.toLowerCase();
}

function extFromType(type: string): string {
  if (type === 'image/jpeg') return 'jpg';
  const subtype = type
    .split('/')
    .slice(1)
    .join('')
    .replace(/[^a-z0-9]/gi, '');
  return subtype && subtype.length <= MAX_LENGTH ? subtype.toLowerCase() : FALLBACK;
}

/** The extension under which a file is stored: from its name, else from its type. */
export const extensionOf = (name: string | undefined, type: string) =>
  extFromName(name) ?? extFromType(type);

/** The file without its name, so that its type decides the extension. */
export const unnamed = ({ uri, type, size }: LocalFile): LocalFile => ({ uri, type, size });

import { fromNow, now } from './clock';
import { collection } from './collection';
import { config } from './config';
import { sign } from './signing';

type StoredFile = { contentType: string; body: Uint8Array | string };

/** Only objects under this prefix can be read without a signed link. */
export const PUBLIC_PREFIX = 'public/';

const LINK_LIFETIME = { minutes: 10 };

const files = collection<StoredFile>('_files');

export const readFile = (key: string) => files.get(encodeURIComponent(key));

export function putFile(key: string, file: StoredFile): void {
  files.set(encodeURIComponent(key), file);
}

/** Removes what was uploaded into a folder of the media service, and into those below it. */
export function deleteMediaFolder(folder: string): void {
  const prefix = encodeURIComponent(`media/${folder}/`);
  for (const { id } of files.where((file) => file.id.startsWith(prefix))) files.delete(id);
}

export function publicUrl(key: string): string {
  return `${config.origin}/storage/${key.split('/').map(encodeURIComponent).join('/')}`;
}

/** A short-lived link for reading one object. */
export const downloadUrl = (key: string) => signedUrl(key, 'GET');

/** The right to PUT one object of one type. `publicUrl` is empty unless the key is public. */
export function grantUpload(key: string, contentType: string) {
  return {
    uploadUrl: signedUrl(key, `PUT ${contentType}`),
    contentType,
    key,
    bucket: 'velmora-dev',
    publicUrl: key.startsWith(PUBLIC_PREFIX) ? publicUrl(key) : '',
  };
}

/** The right to upload into one folder of the media service. */
export function signMediaUpload(folder: string) {
  const timestamp = Math.floor(now().getTime() / 1000);
  const signature = sign(folder, timestamp);
  return { cloudName: 'velmora-dev', apiKey: 'dev', timestamp, signature, folder };
}

/** Whether a link's query carries an unexpired signature for this use of this object. */
export function linkAllows(query: URLSearchParams, key: string, use: string): boolean {
  const expires = Number(query.get('expires'));
  return expires > now().getTime() && query.get('signature') === sign(use, key, expires);
}

function signedUrl(key: string, use: string) {
  const expires = fromNow(LINK_LIFETIME).getTime();
  return `${publicUrl(key)}?expires=${expires}&signature=${sign(use, key, expires)}`;
}

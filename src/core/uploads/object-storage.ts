import { readBytes } from '@/core/device/file-body';
import type { LocalFile } from '@/core/device/local-file';
import { openUrl } from '@/core/device/open-url';

import { getR2DownloadUrl, getR2UploadUrl, type R2UploadResult, type UploadPurpose } from './calls';
import { extensionOf } from './extension';
import { sendFile } from './send-file';
import { withinSession } from './within-session';

/** Long enough for the last of a photo to leave the phone on a slow line. */
const STALL_MS = 60_000;

/** A minute short of a link's life, so that one handed out can still be followed. */
const LINK_REUSE_MS = 540_000;

const links = new Map<string, { url: string; exp: number }>();

async function upload(
  file: LocalFile,
  purpose: UploadPurpose,
  label?: string,
): Promise<R2UploadResult> {
  const body = await readBytes(file);
  const contentType = file.type || 'image/jpeg';
  const ext = extensionOf(file.name, contentType);
  const grant = await getR2UploadUrl({ purpose, ext, contentType, label });

  const { ok, status } = await sendFile(grant.uploadUrl, body, {
    service: 'R2',
    method: 'PUT',
    contentType: grant.contentType || contentType,
    stallMs: STALL_MS,
  });
  if (!ok) throw new Error(`Зураг хуулахад алдаа гарлаа (R2 ${status}).`);
  return { key: grant.key, bucket: grant.bucket, publicUrl: grant.publicUrl };
}

/** Uploads a picked file with a one-time grant. It is not retried. */
export const uploadToR2 = (
  file: LocalFile,
  purpose: UploadPurpose,
  { label }: { label?: string } = {},
) => withinSession(() => upload(file, purpose, label));

export const isWebAddress = (key: string) => /^https?:\/\//i.test(key);

/** A short-lived link to a stored object; a web address is its own link. */
export async function r2DownloadUrl(key: string): Promise<string> {
  if (isWebAddress(key)) return key;
  const known = links.get(key);
  if (known && known.exp > Date.now()) return known.url;

  const { url } = await getR2DownloadUrl({ key });
  links.set(key, { url, exp: Date.now() + LINK_REUSE_MS });
  return url;
}

/** Opens a stored object. A link that was fetched to show it may have run out since. */
export const openStored = async (key: string) => openUrl(await r2DownloadUrl(key));

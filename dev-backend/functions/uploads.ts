import type * as calls from '@/core/uploads/calls';
import { lookup } from '@/core/lookup';

import { collection } from '../engine/collection';
import {
  downloadUrl,
  grantUpload,
  PUBLIC_PREFIX,
  readFile,
  signMediaUpload,
} from '../engine/files';
import type { Account, Handlers } from '../engine/handlers';
import { newId } from '../engine/ids';
import { refuse } from '../engine/refusal';

const FOLDERS: Record<calls.UploadPurpose, string> = {
  kyc: 'kyc',
  evidence: 'evidence',
  feedback: 'feedback',
  haul: `${PUBLIC_PREFIX}haul`,
  sell: `${PUBLIC_PREFIX}sell`,
};

/** Folders whose files no record can open to another account. */
const PERSONAL = /^(kyc|feedback)\//;

/** Records that show their files to the accounts they name. */
const SHARING_RECORDS = ['verifications', 'dropoffs', 'disputes', 'contracts'];

function mentions(value: unknown, text: string): boolean {
  if (typeof value !== 'object' || value === null) return value === text;
  return Object.values(value).some((inner) => mentions(inner, text));
}

function mayRead({ uid, type }: Account, key: string) {
  const sharedIn = (name: string) =>
    collection(name).find((row) => Object.values(row).includes(uid) && mentions(row, key));
  return (
    type === 'admin' ||
    key.startsWith(PUBLIC_PREFIX) ||
    key.split('/')[1] === uid ||
    (!PERSONAL.test(key) && SHARING_RECORDS.some(sharedIn))
  );
}

export const uploadFunctions: Handlers<typeof calls> = {
  getR2UploadUrl({ purpose, ext, contentType }, caller) {
    const { uid } = caller.require();
    const folder =
      lookup(FOLDERS, purpose) ?? refuse('invalid-argument', 'Файлын зориулалт буруу байна.');
    if (!/^image\/[\w.+-]+$/.test(contentType) || !/^[a-z0-9]{1,5}$/.test(ext)) {
      refuse('invalid-argument', 'Зөвхөн зураг (JPG/PNG) ачаална уу.');
    }
    return grantUpload(`${folder}/${uid}/${newId()}.${ext}`, contentType);
  },

  getR2DownloadUrl({ key }, caller) {
    if (!mayRead(caller.require(), key))
      refuse('permission-denied', 'Энэ файлыг үзэх эрх байхгүй.');
    if (!readFile(key)) refuse('not-found', 'Файл олдсонгүй.');
    return { url: downloadUrl(key) };
  },

  getAvatarUploadSignature: (_, caller) => signMediaUpload(`avatars/${caller.require().uid}`),
};

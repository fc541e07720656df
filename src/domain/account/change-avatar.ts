import type { LocalFile } from '@/core/device/local-file';
import { imageProblem } from '@/core/device/pick-image';
import { getAvatarUploadSignature } from '@/core/uploads/calls';
import { uploadToCloudinary } from '@/core/uploads/media-service';

import { updateAvatar } from './profile-calls';

const AVATAR_RULE = {
  maxBytes: 8 * 1024 * 1024,
  notImage: 'Зөвхөн зураг оруулах боломжтой.',
  tooLarge: 'Зургийн хэмжээ хэт том байна (дээд тал нь 8MB).',
};

/** Uploads a picture and makes it the account's photo; rejects with a message for the user. */
export async function changeAvatar(picked: LocalFile): Promise<void> {
  const file = { ...picked, name: picked.name ?? 'avatar.jpg', type: picked.type ?? 'image/jpeg' };
  const problem = imageProblem(file, AVATAR_RULE);
  if (problem) throw new Error(problem);

  const signature = await getAvatarUploadSignature();
  const { url } = await uploadToCloudinary(file, signature, { resourceType: 'image' });
  await updateAvatar({ photoURL: url });
}

/*
 * Gives staff a signed upload for one media folder, after checking the shape of its path.
 */
import type * as calls from '@/admin/kit/uploads/calls';

import { signMediaUpload } from '../../engine/files';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { staffFunction } from './staff-function';

export const mediaFunctions: Handlers<typeof calls> = {
  getCloudinaryUploadSignature: staffFunction(({ folder }) => {
    // Anchored at both ends: `news/a-1` passes, while an empty path, `..` and a doubled slash are
    // refused.
    if (!/^[\w-]+(\/[\w-]+)*$/.test(folder)) refuse('invalid-argument', 'Хавтас буруу байна.');
    return signMediaUpload(folder);
  }),
};

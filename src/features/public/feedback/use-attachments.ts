import { useRef, useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { pickImage, requestLibraryAccess } from '@/core/device/pick-image';
import { useT } from '@/core/language/use-t';
import { uploadFeedbackPhoto } from '@/domain/feedback/photos';
import { FEEDBACK_LIMITS } from '@/domain/feedback/records';

export interface Attachment {
  /** Tells apart two picks of the same picture. */
  id: number;
  uri: string;
  /** The object-storage key, once the upload has finished. */
  key?: string;
}

/** The photos of a report. Each uploads as soon as it is picked, alongside any other. */
export function useAttachments(onError: (message: string) => void) {
  const t = useT();
  const [photos, setPhotos] = useState<readonly Attachment[]>([]);
  const lastId = useRef(0);

  const remove = (id: number) => setPhotos((all) => all.filter((photo) => photo.id !== id));

  async function add() {
    const id = ++lastId.current;
    try {
      if (!(await requestLibraryAccess()))
        return onError(t('Зураг сонгохын тулд зөвшөөрөл хэрэгтэй.'));
      const file = await pickImage(0.7);
      if (!file) return;

      setPhotos((all) => [...all, { id, uri: file.uri }].slice(0, FEEDBACK_LIMITS.photos));
      const key = await uploadFeedbackPhoto(file);
      setPhotos((all) => all.map((photo) => (photo.id === id ? { ...photo, key } : photo)));
    } catch (failure) {
      remove(id);
      onError(t(failureMessage(failure, 'Зураг байршуулахад алдаа гарлаа.')));
    }
  }

  return {
    photos,
    keys: photos.flatMap(({ key }) => key ?? []),
    uploading: photos.some(({ key }) => key === undefined),
    add,
    remove,
    clear: () => setPhotos([]),
  };
}

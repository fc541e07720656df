import { useState } from 'react';

import { uploadToCloudinary } from '@/core/uploads/media-service';

import { getCloudinaryUploadSignature } from './calls';
import type { MediaKind, UploadFile } from './upload-file';

interface UploadOptions {
  kind?: MediaKind;
  /** Leaves the progress bar where it is, as a cover does after its video. */
  silent?: boolean;
}

/** An `Upload` that reports its progress to `onPercent`, and can be given up by the signal. */
export function uploader(onPercent: (percent: number) => void, signal?: AbortSignal) {
  return async (file: UploadFile, folder: string, { kind, silent }: UploadOptions = {}) => {
    const onProgress = silent ? undefined : onPercent;
    onProgress?.(0);
    const signature = await getCloudinaryUploadSignature({ folder });
    return uploadToCloudinary(file, signature, {
      resourceType: kind ?? 'image',
      onProgress,
      signal,
    });
  };
}

/** Signs for a folder of the media service and uploads one file into it; an image by default. */
export type Upload = ReturnType<typeof uploader>;

/** Uploads outside an editor's form. `percent` is set from the first upload until the work ends. */
export function useUpload() {
  const [percent, setPercent] = useState<number | null>(null);
  const withUpload = <Result>(work: (upload: Upload) => Promise<Result>) =>
    work(uploader(setPercent)).finally(() => setPercent(null));

  return { percent, withUpload };
}

import { useRef, useState } from 'react';

import { holdPage } from '@/core/screen-hold';
import { uploadToCloudinary } from '@/core/uploads/media-service';

import { getCloudinaryUploadSignature } from './calls';
import type { MediaKind, UploadFile } from './upload-file';

interface UploadOptions {
  kind?: MediaKind;
  /** Leaves the progress bar where it is, as a cover does after its video. */
  silent?: boolean;
}

/** An `Upload` that reports its progress to `onPercent`, and can be given up by the signal. */
function uploader(onPercent: (percent: number) => void, signal: AbortSignal) {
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

/** The uploads of one form. They hold the page, and can be given up while `percent` is set. */
export function useUpload() {
  const [percent, setPercent] = useState<number | null>(null);
  const ending = useRef<AbortController>(undefined);

  /** Resolves to whether the work came to its end, and was not given up. */
  async function withUpload(work: (upload: Upload) => Promise<unknown>): Promise<boolean> {
    const { signal } = (ending.current = new AbortController());
    // Its signature may be awaited for long, which cannot be aborted.
    const givenUp = new Promise<never>((_, end) => signal.addEventListener('abort', end));
    try {
      await holdPage(() => Promise.race([work(uploader(setPercent, signal)), givenUp]));
      return true;
    } catch (failure) {
      if (signal.aborted) return false;
      throw failure;
    } finally {
      setPercent(null);
    }
  }

  return { percent, withUpload, giveUp: () => ending.current?.abort() };
}

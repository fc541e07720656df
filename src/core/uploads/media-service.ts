import * as v from 'valibot';

import { errorMessage } from '@/core/backend/error-message';
import { Refusal } from '@/core/backend/failure';
import { field } from '@/core/backend/fields';
import { appendFile } from '@/core/device/file-body';
import type { LocalFile } from '@/core/device/local-file';
import { settings } from '@/settings';

import type { CloudinarySignature } from './calls';
import { withinSession } from './within-session';

interface UploadOptions {
  resourceType: 'image' | 'video';
  onProgress?: (percent: number) => void;
  /** Ends the upload when it is aborted. */
  signal?: AbortSignal;
}

const uploadResponse = v.object({
  public_id: v.string(),
  secure_url: v.string(),
  resource_type: field.text(),
  format: field.text(),
  width: field.maybeNumber(),
  height: field.maybeNumber(),
  duration: field.maybeNumber(),
});

const errorResponse = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({ error: v.object({ message: v.pipe(v.string(), v.nonEmpty()) }) }),
);

/** A dead connection may never end a request. A video also needs time to be processed. */
const STALL_MS = { image: 30_000, video: 180_000 };

/** Not `fetch`, which reports no upload progress. */
function post(url: string, form: FormData, { resourceType, onProgress, signal }: UploadOptions) {
  const request = new XMLHttpRequest();
  let stall: ReturnType<typeof setTimeout> | undefined;
  const abort = () => request.abort();
  function awaitProgress() {
    clearTimeout(stall);
    stall = setTimeout(abort, STALL_MS[resourceType]);
  }
  signal?.addEventListener('abort', abort);

  return new Promise<{ status: number; body: string }>((resolve, reject) => {
    request.open('POST', url);
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      awaitProgress();
      if (lengthComputable) onProgress?.(Math.round((loaded / total) * 100));
    };
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(new Error('Network error during Cloudinary upload.'));
    request.onabort = () => reject(new Error('Cloudinary upload aborted.'));
    awaitProgress();
    request.send(form);
    if (signal?.aborted) abort();
  }).finally(() => {
    clearTimeout(stall);
    signal?.removeEventListener('abort', abort);
  });
}

function readUpload(body: string) {
  try {
    const response = v.parse(uploadResponse, JSON.parse(body));
    return {
      publicId: response.public_id,
      url: response.secure_url,
      mime: `${response.resource_type}/${response.format}`,
      width: response.width,
      height: response.height,
      duration: response.duration,
    };
  } catch (error) {
    throw new Error(`Cloudinary response parse failed: ${errorMessage(error)}`);
  }
}

/** Uploads a picture or video that is shown publicly, into the folder that the signature covers. */
export async function uploadToCloudinary(
  file: LocalFile & { name: string; type: string },
  { cloudName, apiKey, timestamp, signature, folder }: CloudinarySignature,
  options: UploadOptions,
) {
  const form = new FormData();
  await appendFile(form, 'file', file);
  form.append('api_key', apiKey);
  form.append('timestamp', String(timestamp));
  form.append('signature', signature);
  form.append('folder', folder);

  const url = `${settings.mediaApiUrl}/v1_1/${cloudName}/${options.resourceType}/upload`;
  const { status, body } = await withinSession(() => post(url, form, options));
  if (status >= 200 && status < 300) return readUpload(body);

  const failure = v.safeParse(errorResponse, body);
  const reason = failure.success ? failure.output.error.message : body;
  throw new Refusal(`Cloudinary upload failed (${status}): ${reason}`);
}

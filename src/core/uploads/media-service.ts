import * as v from 'valibot';

import { errorMessage } from '@/core/backend/error-message';
import { Refusal } from '@/core/backend/failure';
import { field } from '@/core/backend/fields';
import { appendFile } from '@/core/device/file-body';
import type { LocalFile } from '@/core/device/local-file';
import { settings } from '@/settings';

import type { CloudinarySignature } from './calls';
import { sendFile, type SendOptions } from './send-file';
import { withinSession } from './within-session';

interface UploadOptions extends Pick<SendOptions, 'onProgress' | 'signal'> {
  resourceType: 'image' | 'video';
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

/** A video also needs time to be processed. */
const STALL_MS = { image: 30_000, video: 180_000 };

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
  { resourceType, ...options }: UploadOptions,
) {
  const form = new FormData();
  await appendFile(form, 'file', file);
  form.append('api_key', apiKey);
  form.append('timestamp', String(timestamp));
  form.append('signature', signature);
  form.append('folder', folder);

  const url = `${settings.mediaApiUrl}/v1_1/${cloudName}/${resourceType}/upload`;
  const stallMs = STALL_MS[resourceType];
  const { ok, status, body } = await withinSession(() =>
    sendFile(url, form, { ...options, service: 'Cloudinary', method: 'POST', stallMs }),
  );
  if (ok) return readUpload(body);

  const failure = v.safeParse(errorResponse, body);
  const reason = failure.success ? failure.output.error.message : body;
  throw new Refusal(`Cloudinary upload failed (${status}): ${reason}`);
}

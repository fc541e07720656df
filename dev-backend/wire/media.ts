import * as v from 'valibot';

import { config } from '../engine/config';
import { putFile } from '../engine/files';
import { newId } from '../engine/ids';
import { sign } from '../engine/signing';
import { draw } from '../seed/pictures';
import { content, json, reject, type Request, type Route } from './http';
import { page } from './page';
import { serveFile } from './storage';

const uploadSchema = v.object({
  file: v.blob(),
  folder: v.string(),
  timestamp: v.string(),
  signature: v.string(),
});

async function readUpload({ headers, body }: Request) {
  const init = { headers: { 'content-type': headers['content-type'] ?? '' } };
  const form = await new Response(new Uint8Array(body), init)
    .formData()
    .catch(() => reject(400, 'The body is not a multipart form.'));
  return v.parse(uploadSchema, Object.fromEntries(v.parse(v.instance(FormData), form)));
}

/** The seconds in an MP4's movie header, whose times are 64 bits wide in its version 1. */
function durationOf(file: Uint8Array): number | undefined {
  const bytes = Buffer.from(file);
  const start = bytes.indexOf('mvhd');
  if (start < 0 || start + 36 > bytes.length) return undefined;

  const header = bytes.subarray(start + 4);
  return header[0] === 1
    ? Number(header.readBigUInt64BE(24)) / header.readUInt32BE(20)
    : header.readUInt32BE(16) / header.readUInt32BE(12);
}

const still = ({ url }: Request) => content('image/svg+xml', draw(url.pathname, { tone: 'blue' }));

/** The media service and the video host. */
export const mediaRoutes: Route[] = [
  {
    method: 'POST',
    path: /^\/v1_1\/([\w-]+)\/(image|video)\/upload$/,
    async answer(request) {
      const [cloud, kind] = request.params;
      const { file, folder, timestamp, signature } = await readUpload(request);
      if (signature !== sign(folder, timestamp)) reject(401, 'Invalid Signature');

      const publicId = `${folder}/${newId()}`;
      const format = /\/(\w+)/.exec(file.type)?.[1] ?? 'bin';
      const body = new Uint8Array(await file.arrayBuffer());
      putFile(`media/${publicId}`, { contentType: file.type, body });
      return json({
        public_id: publicId,
        secure_url: `${config.origin}/${cloud}/${kind}/upload/v1/${publicId}.${format}`,
        resource_type: kind,
        format,
        duration: kind === 'video' ? durationOf(body) : undefined,
        // Nothing here decodes a file, so its size is unknown.
        width: 0,
        height: 0,
      });
    },
  },
  { method: 'GET', path: /^\/[\w-]+\/video\/upload\/.+\.jpg$/, answer: still },
  {
    method: 'GET',
    path: /^\/[\w-]+\/(?:image|video)\/upload\/(?:[^/]+\/)*?v1\/(.+)\.\w+$/,
    answer: ({ params: [publicId] }) => serveFile(`media/${publicId}`),
  },
  { method: 'GET', path: /^\/vi\/[\w-]+\/hqdefault\.jpg$/, answer: still },
  {
    method: 'GET',
    path: /^\/embed\/([\w-]+)$/,
    answer: ({ params: [videoId] }) => page(`▶ ${videoId}`),
  },
];

import { createHmac, randomBytes } from 'node:crypto';

const secret = randomBytes(32);

/** A keyed digest that only this run of the server can make. */
export function sign(...parts: (string | number)[]): string {
  return createHmac('sha256', secret)
    .update(JSON.stringify(parts.map(String)))
    .digest('base64url');
}

import type * as calls from '@/domain/school/calls';
import { encodeChildQr } from '@/domain/school/child-qr';

import { fromNow, now } from '../../engine/clock';
import type { Account, Handlers } from '../../engine/handlers';
import { newId, newLetters } from '../../engine/ids';
import { refuse } from '../../engine/refusal';
import { users } from '../../engine/users';
import { pricedQuantity, requireLines } from './pricing';
import { handinRequests, STAFF } from './store';

const VALIDITY = { minutes: 30 };
const TOKEN_LENGTH = 24;

const hasExpired = ({ expiresAt }: { expiresAt: number }) => expiresAt <= now().getTime();

const qrValueOf = (pupil: Account, token: string) =>
  `${encodeChildQr(pupil.childCode ?? '')}.${token}`;

function activeRequest(pupil: Account): calls.HandinRequest | null {
  const request = handinRequests.get(pupil.uid);
  if (!request || hasExpired(request)) return null;
  const { requestId, token, expiresAt, lines } = request;
  return { requestId, qrValue: qrValueOf(pupil, token), expiresAt, lines };
}

export const requestFunctions = {
  createChildHandinRequest({ lines, replacesRequestId }, caller) {
    const pupil = caller.require('child');
    if (!replacesRequestId && activeRequest(pupil)) {
      refuse('failed-precondition', 'Танд хүчинтэй QR аль хэдийн байна.');
    }
    const { requestId, token, expiresAt } = handinRequests.set(pupil.uid, {
      requestId: newId(),
      token: newLetters(TOKEN_LENGTH),
      expiresAt: fromNow(VALIDITY).getTime(),
      lines: requireLines(lines).map(pricedQuantity),
    });
    return { requestId, qrValue: qrValueOf(pupil, token), expiresAt };
  },

  getMyActiveHandinRequest: (_, caller) => activeRequest(caller.require('child')),

  cancelMyHandinRequest: (_, caller) => handinRequests.delete(caller.require('child').uid),

  readChildHandinRequest({ token }, caller) {
    caller.require(...STAFF);
    const request = handinRequests.find({ token }) ?? refuse('not-found', 'Энэ QR хүчингүй байна.');
    if (hasExpired(request)) refuse('failed-precondition', 'Энэ QR-ийн хугацаа дууссан байна.');

    const { id: childUid, displayName: childName = '', childCode = '' } = users.require(request.id);
    return { requestId: request.requestId, lines: request.lines, childUid, childName, childCode };
  },
} satisfies Partial<Handlers<typeof calls>>;

import { errorCode } from '@/core/backend/error-message';
import { href } from '@/core/outside-text';
import { decodeUserQr } from '@/domain/account/user-qr';
import { readChildHandinRequest } from '@/domain/school/calls';
import { CHILD_QR_PREFIX, parseChildHandinQr, parseChildQr } from '@/domain/school/child-qr';
import { findChildren } from '@/domain/school/find-children';
import {
  initiateDropoff,
  lockDropoff,
  lockVerification,
  type SettlementRef,
} from '@/domain/settlement/calls';
import { reviewHref, walkinIntakeHref } from '@/domain/settlement/links';

import type { ScanScope } from './scan-scopes';

/** The screen that carries the flow on, or an untranslated hint on why the code is of no use here. */
type Reading = { path: string; replace: boolean } | { hint: string };

export const RECORD_PUPIL_PATH = '/collector/record';

const HINTS = {
  handinCode: 'Энэ бол сурагчийн тушаалтын QR. Үүнийг бүртгэгч уншина.',
  pupilCode: 'Энэ бол сурагчийн код. Сурагчийн тушаалтыг бүртгэгч хүлээн авна.',
  notAHousehold: 'Энэ бол иргэний QR код биш байна.',
  notAPupil: 'Энэ бол сурагчийн QR код биш байна.',
  noSuchPupil: 'Ийм кодтой сурагч олдсонгүй.',
};

const recordPupil = (query: Record<string, string>): Reading => ({
  path: href(RECORD_PUPIL_PATH, query),
  replace: true,
});

async function readPupil(text: string): Promise<Reading> {
  const token = parseChildHandinQr(text);
  if (token) {
    const request = await readChildHandinRequest({ token });
    return recordPupil({
      requestId: request.requestId,
      childUid: request.childUid,
      name: request.childName,
      code: request.childCode,
      lines: JSON.stringify(request.lines),
    });
  }

  const code = parseChildQr(text);
  if (!code) return { hint: HINTS.notAPupil };
  const [pupil] = await findChildren({ code });
  if (!pupil) return { hint: HINTS.noSuchPupil };
  return recordPupil({ childUid: pupil.uid, name: pupil.displayName, code: pupil.childCode });
}

async function readHousehold(text: string): Promise<Reading> {
  const userPhone = decodeUserQr(text);
  if (userPhone) {
    return { path: walkinIntakeHref(await initiateDropoff({ userPhone })), replace: true };
  }
  const isPupil = text.trim().toLowerCase().startsWith(CHILD_QR_PREFIX);
  return { hint: isPupil ? HINTS.pupilCode : HINTS.notAHousehold };
}

async function lockPickup(qrToken: string): Promise<SettlementRef> {
  return { scope: 'verification', verifId: (await lockVerification({ qrToken })).verifId };
}

/** A token does not tell its kind, and a household settles both walk-ins and sell requests. */
async function lockEitherKind(qrToken: string): Promise<SettlementRef> {
  try {
    return { scope: 'dropoff', verifId: (await lockDropoff({ qrToken })).verifId };
  } catch (failure) {
    if (errorCode(failure).includes('invalid-argument')) return lockPickup(qrToken);
    throw failure;
  }
}

/** Does what a scanned or typed text asks for in a scope. It rejects when the server refuses. */
export async function readCode(scope: ScanScope, text: string): Promise<Reading> {
  if (scope === 'child') return readPupil(text);
  if (parseChildHandinQr(text)) return { hint: HINTS.handinCode };

  switch (scope) {
    case 'walkin':
      return readHousehold(text);
    case 'dropoff':
      return { path: reviewHref('user', await lockEitherKind(text)), replace: false };
    case 'verification':
      return { path: reviewHref('org', await lockPickup(text)), replace: false };
  }
}

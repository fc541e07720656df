/*
 * Accepts a feedback report from a signed-in account and stores it as a new row. The message is
 * trimmed and the kind, length and photos are checked before anything is written, so a refused
 * report leaves no trace. The sender's role, name and contact details are stored beside the
 * report, taken from the account at the time of sending.
 */
import type { AccountType } from '@/core/identity/account';
import type * as calls from '@/domain/feedback/calls';
import { FEEDBACK_KINDS, FEEDBACK_LIMITS, type Feedback } from '@/domain/feedback/records';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import { readFile } from '../engine/files';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { nameOf } from '../engine/users';

type Sender = { uid: string; role?: AccountType; name?: string; phone?: string; email?: string };

export const feedback = collection<Stored<Feedback, 'feedbackId'> & calls.FeedbackReport & Sender>(
  'feedback',
);

export const feedbackFunctions: Handlers<typeof calls> = {
  submitFeedback({ kind, message: typed, photos, appVersion, platform }, caller) {
    const sender = caller.require('regular', 'org', 'center', 'child', 'collector');
    const { uid, phone, email } = sender;
    const message = typed.trim();
    // The slash after the uid matters: without it, account "a1" could attach the files of account
    // "a12". The file must also exist, so a made-up key under the caller's own folder fails.
    const isOwnUpload = (key: string) => key.startsWith(`feedback/${uid}/`) && readFile(key);

    if (!FEEDBACK_KINDS.includes(kind)) refuse('invalid-argument', 'Төрлөө сонгоно уу.');
    if (message.length < FEEDBACK_LIMITS.minLength || message.length > FEEDBACK_LIMITS.maxLength) {
      refuse('invalid-argument', 'Тайлбар 10–2000 тэмдэгттэй байна.');
    }
    // A report without photos passes, as every is true for an empty list.
    if (photos.length > FEEDBACK_LIMITS.photos || !photos.every(isOwnUpload)) {
      refuse('invalid-argument', 'Хавсаргасан зураг буруу байна.');
    }

    feedback.add({
      uid,
      role: sender.type,
      name: nameOf(sender),
      phone,
      email,
      kind,
      message,
      photos,
      appVersion,
      platform,
      status: 'new',
      createdAt: now(),
    });
  },
};

import { errorMessage } from '@/core/backend/error-message';
import type { ReadStatus } from '@/core/backend/live';
import type { Translate } from '@/core/language/translate';

/** Why a read has nothing to show, or null while it is waiting or has loaded. */
export function readFailure({ error }: ReadStatus, t: Translate): string | null {
  return error ? `${t('Ачаалахад алдаа гарлаа')}: ${t(errorMessage(error))}` : null;
}

/** The bare message of a failed read, for the red note at the top of a page. */
export function readMessage({ error }: ReadStatus, t: Translate): string | null {
  return error && t(errorMessage(error));
}

/**
 * A sum or count over a read's rows: "…" until the server has confirmed them, never a false zero or
 * one that is only remembered.
 */
export function figure<Value>(read: ReadStatus, value: Value): Value | '…' {
  return read.confirmed ? value : '…';
}

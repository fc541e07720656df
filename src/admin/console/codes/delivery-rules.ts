import { guardFormulas } from '@/admin/kit/format/csv';
import { dottedDateTime } from '@/core/format/dates';
import { matchesText } from '@/core/format/search';
import { lookup } from '@/core/lookup';
import type { OtpPurpose } from '@/domain/credentials/email-code';

import type { OtpDelivery } from './records';

export type OtpOutcome = 'ok' | 'failed' | 'skipped';
export type OutcomeFilter = 'all' | OtpOutcome;

export const OTP_OUTCOME_CHIPS: { value: OutcomeFilter; label: string }[] = [
  { value: 'all', label: 'Бүгд' },
  { value: 'ok', label: 'Илгээсэн' },
  { value: 'failed', label: 'Амжилтгүй' },
  { value: 'skipped', label: 'Тохируулаагүй' },
];

const OTP_PURPOSE_LABEL: Record<OtpPurpose, string> = {
  signup: 'Бүртгэл',
  login: 'Нэвтрэх',
  reset: 'Нууц үг сэргээх',
  'change-email': 'И-мэйл солих',
  'change-phone': 'Утас солих',
};

export const purposeLabel = (purpose: string) => lookup(OTP_PURPOSE_LABEL, purpose) ?? purpose;

export function outcomeOf({ ok, skipped }: OtpDelivery): OtpOutcome {
  if (ok) return 'ok';
  return skipped ? 'skipped' : 'failed';
}

export const withOutcome = (rows: readonly OtpDelivery[], filter: OutcomeFilter) =>
  rows.filter((row) => filter === 'all' || outcomeOf(row) === filter);

/** The address in the search text, in lower case, once it is a whole one. */
export function fullAddress(search: string): string | undefined {
  return search.includes('@') && search.includes('.') ? search.trim().toLowerCase() : undefined;
}

/**
 * A full address filters nothing here: it is sent to the server, which searches the whole history.
 */
export function visibleRows(rows: readonly OtpDelivery[], filter: OutcomeFilter, search: string) {
  const text = fullAddress(search) ? '' : search;
  return withOutcome(rows, filter).filter(({ email, otpId, purpose, error }) =>
    matchesText(text, email, otpId, lookup(OTP_PURPOSE_LABEL, purpose), error),
  );
}

/** Addresses and transport errors are outside text: they must not start a cell, a row or a formula. */
const pastedCell = (text: string) => guardFormulas(text.replace(/\r\n|[\t\r\n]/g, ' '));

/** The rows as tab-separated lines, for a spreadsheet. */
export function deliveriesAsText(rows: readonly OtpDelivery[]): string {
  return rows
    .map(({ createdAtMs, email, purpose, ok, error = 'failed' }) =>
      [dottedDateTime(createdAtMs), email, purpose, ok ? 'ok' : error].map(pastedCell).join('\t'),
    )
    .join('\n');
}

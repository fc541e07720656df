import type { AuditEntry } from '@/admin/shared/audit-entry';
import { shortAge } from '@/core/format/short-age';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';

import { CATEGORIES, RECIPIENTS } from './broadcast-draft';

/** The log also holds audiences that the form does not offer. */
const AUDIENCE_LABELS: Record<string, string> = {
  ...Object.fromEntries(RECIPIENTS.map(({ value, label }) => [value, label])),
  member: 'Гишүүн',
  child: 'Сурагч',
  collector: 'Бүртгэгч',
  uids: 'Тодорхой хэрэглэгчид',
};

const joined = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join('  ·  ');

/** To whom a broadcast went, to how many, and of what kind it was. */
export function detailLine({ audience, sent, category }: AuditEntry['meta'], t: Translate) {
  const kind = CATEGORIES.find(({ value }) => value === category);
  return joined(
    audience && t(lookup(AUDIENCE_LABELS, audience) ?? audience),
    sent !== undefined && `${sent} ${t('хэрэглэгч', sent)}`,
    kind && t(kind.label),
  );
}

const age = (time: Date, now: number) =>
  shortAge(time, now) ?? `${time.getMonth() + 1}/${time.getDate()}`;

/** When it was sent, and by whom. */
export function senderLine(entry: Pick<AuditEntry, 'createdAt' | 'adminName'>, now: number) {
  return joined(entry.createdAt && age(entry.createdAt, now), entry.adminName);
}

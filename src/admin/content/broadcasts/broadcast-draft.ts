import type { BroadcastCategory, BroadcastGroup, BroadcastRequest } from './calls';

export interface BroadcastDraft {
  recipients: BroadcastGroup | 'uids';
  uids: string;
  category: BroadcastCategory;
  title: string;
  body: string;
}

export const BLANK_BROADCAST: BroadcastDraft = {
  recipients: 'all',
  uids: '',
  category: 'announcement',
  title: '',
  body: '',
};

export const RECIPIENTS = [
  { value: 'all', label: 'Бүгд' },
  { value: 'regular', label: 'Хувь хүн' },
  { value: 'org', label: 'Байгууллага' },
  { value: 'center', label: 'Дахивар нөөцийн цэг' },
  { value: 'uids', label: 'Тодорхой хэрэглэгчид (UID)' },
] as const;

export const CATEGORIES = [
  { value: 'announcement', label: 'Зарлал' },
  { value: 'update', label: 'Шинэчлэл' },
  { value: 'warning', label: 'Анхааруулга' },
  { value: 'promotion', label: 'Урамшуулал' },
] as const;

const splitUids = (text: string) => text.split(/[\s,]+/).filter(Boolean);

/** Why the draft cannot be sent, or null. */
export function draftProblem({ recipients, uids, title, body }: BroadcastDraft): string | null {
  if (!title.trim() && !body.trim()) return 'Гарчиг эсвэл агуулга бичнэ үү.';
  const nobody = recipients === 'uids' && splitUids(uids).length === 0;
  return nobody ? 'Дор хаяж нэг хэрэглэгчийн UID оруулна уу.' : null;
}

export function requestOf(draft: BroadcastDraft): BroadcastRequest {
  const { recipients, uids, category, title, body } = draft;
  return {
    audience: recipients === 'uids' ? { uids: splitUids(uids) } : { type: recipients },
    type: 'admin_broadcast',
    payload: { category, title: title.trim() || undefined, body: body.trim() || undefined },
  };
}

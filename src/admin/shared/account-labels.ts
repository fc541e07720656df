import type { AccountType } from '@/core/identity/account';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';

const USER_TYPE_LABEL: Record<AccountType, string> = {
  org: 'Байгууллага',
  center: 'Дахивар нөөцийн цэг',
  regular: 'Хувь хүн',
  admin: 'Админ',
  member: 'Гишүүн',
  child: 'Сурагч',
  collector: 'Бүртгэгч',
};

const USER_TYPE_TONE: Record<AccountType, PillTone> = {
  org: 'blue',
  center: 'green',
  regular: 'coral',
  admin: 'neutral',
  member: 'teal',
  child: 'violet',
  collector: 'navy',
};

/** In Mongolian; the raw key for a type without a label. */
export const userTypeLabel = (type = '') => lookup(USER_TYPE_LABEL, type) ?? type;

export const userTypeTone = (type?: string) => lookup(USER_TYPE_TONE, type) ?? 'neutral';

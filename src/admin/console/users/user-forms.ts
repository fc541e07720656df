import type { Account } from '@/admin/shared/account-record';
import { isValidPhone, phoneToForm } from '@/core/format/phone';
import type { AccountType } from '@/core/identity/account';

import type { UserUpdate } from './calls';

export const EDITABLE_TYPES = ['regular', 'org', 'center', 'admin'] as const;

export interface EditForm {
  name: string;
  phone: string;
  email: string;
  /** Absent for an account of a type that staff cannot assign. */
  type: AccountType | undefined;
}

export const BLANK_EDIT: EditForm = { name: '', phone: '', email: '', type: undefined };

export function editFormOf({ displayName = '', phone, email = '', type }: Account): EditForm {
  return {
    name: displayName,
    phone: phoneToForm(phone),
    email,
    type: EDITABLE_TYPES.find((editable) => editable === type),
  };
}

export const editProblem = ({ phone }: EditForm) =>
  phone.trim() && !isValidPhone(phone) ? 'Утасны дугаар 8 оронтой байх ёстой.' : null;

/** An emptied field changes nothing. */
export function toUserUpdate(user: Account, form: EditForm): UserUpdate {
  const stored = editFormOf(user);
  function changed(name: 'name' | 'phone' | 'email') {
    const text = form[name].trim();
    return text && text !== stored[name] ? text : undefined;
  }

  return {
    uid: user.uid,
    displayName: changed('name'),
    phone: changed('phone'),
    email: changed('email'),
    type: form.type === stored.type ? undefined : form.type,
  };
}

export const BLANK_ADJUSTMENT = { amount: '', reason: '' };
export type AdjustmentForm = typeof BLANK_ADJUSTMENT;

/** `Number` alone would also read "0x10" and "0b11". */
const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** The signed whole number of a typed amount, halves going up; 0 when the text is no number. */
export function wholeAmount(text: string): number {
  const amount = DECIMAL.test(text.trim()) ? Math.round(Number(text)) : 0;
  return Number.isFinite(amount) ? amount : 0;
}

export function adjustmentProblem({ amount, reason }: AdjustmentForm): string | null {
  if (wholeAmount(amount) === 0) return 'Тэг биш бүхэл тоо оруулна уу.';
  return reason.trim() ? null : 'Шалтгаан бичнэ үү.';
}

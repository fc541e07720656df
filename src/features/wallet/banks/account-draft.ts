import type { NewBankAccount } from '@/domain/wallet/bank-accounts';

const IBAN_LENGTH = 20;

/** The add form's fields as they were typed. */
export type AccountDraft = Required<NewBankAccount>;

export const EMPTY_DRAFT: AccountDraft = {
  bankName: 'khan',
  accountNumber: '',
  ibanNumber: '',
  accountHolderName: '',
};

const withoutSpaces = (text: string) => text.replace(/\s/g, '');

/** Spaces go before the length is cut, so that an IBAN pasted in groups keeps all its digits. */
export const cleanIban = (text: string) => withoutSpaces(text).toUpperCase().slice(0, IBAN_LENGTH);

/** The account to store, or the first validation error in the draft as a Mongolian source text. */
export function checkDraft(draft: AccountDraft): { account: NewBankAccount } | { problem: string } {
  const accountNumber = withoutSpaces(draft.accountNumber);
  const accountHolderName = draft.accountHolderName.trim();
  const ibanNumber = cleanIban(draft.ibanNumber) || undefined;

  if (!/^\d{4,30}$/.test(accountNumber)) {
    return { problem: 'Дансны дугаар 4–30 оронтой тоо байх ёстой.' };
  }
  if (!accountHolderName) return { problem: 'Данс эзэмшигчийн нэрийг оруулна уу.' };
  if (ibanNumber && !/^MN\d{18}$/.test(ibanNumber)) {
    return { problem: 'IBAN буруу байна. Монгол IBAN нь MN + 18 орон (нийт 20 тэмдэгт).' };
  }
  return { account: { bankName: draft.bankName, accountNumber, accountHolderName, ibanNumber } };
}

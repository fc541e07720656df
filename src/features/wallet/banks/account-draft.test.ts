import { checkDraft, cleanIban, type AccountDraft } from './account-draft';

const DRAFT: AccountDraft = {
  bankName: 'golomt',
  accountNumber: '50 1234\t5678',
  ibanNumber: '',
  accountHolderName: ' Б. Сараа ',
};

test('cleans a sound draft and leaves an empty IBAN out', () => {
  expect(checkDraft(DRAFT)).toEqual({
    account: { bankName: 'golomt', accountNumber: '5012345678', accountHolderName: 'Б. Сараа' },
  });
});

test.each<[Partial<AccountDraft>, RegExp]>([
  [{ accountNumber: '1 2 3' }, /^Дансны дугаар/],
  [{ accountNumber: '1'.repeat(31) }, /^Дансны дугаар/],
  [{ accountNumber: '50123a', accountHolderName: '' }, /^Дансны дугаар/],
  [{ accountHolderName: '  ', ibanNumber: 'MN1' }, /^Данс эзэмшигчийн/],
  [{ ibanNumber: `MN${'1'.repeat(17)}` }, /^IBAN/],
  [{ ibanNumber: `DE${'1'.repeat(18)}` }, /^IBAN/],
])('names the first thing wrong with %j', (change, problem) => {
  expect(checkDraft({ ...DRAFT, ...change })).toEqual({ problem: expect.stringMatching(problem) });
});

test('keeps every digit of an IBAN pasted in groups, and no more', () => {
  expect(cleanIban('mn12 0005 0012 3456 7890')).toBe('MN120005001234567890');
  expect(cleanIban('MN1200050012345678901')).toBe('MN120005001234567890');
});

import { act, renderHook } from '@testing-library/react-native';
import { WriteBatch } from 'firebase/firestore';

import { answerQuery, failRead, signIn } from '@/testing/fake-live';

import { useBankAccounts } from './bank-accounts';

const LIST = 'users/anna/bankAccounts';

test('an account is added only once the list is known, so that no second one becomes primary', async () => {
  const set = jest.spyOn(WriteBatch.prototype, 'set');
  jest.spyOn(WriteBatch.prototype, 'commit').mockResolvedValue();
  const { result } = renderHook(useBankAccounts);
  const input = { bankName: 'khan', accountNumber: '5012', accountHolderName: ' Анна ' };
  const add = () => act(() => result.current.addAccount(input).catch(() => undefined));

  await signIn('anna');
  await add();
  failRead(LIST);
  await add();
  expect(set).not.toHaveBeenCalled();

  act(result.current.retry);
  answerQuery(LIST, {});
  await add();
  answerQuery(LIST, { first: { isPrimary: true } });
  await add();
  expect(set.mock.calls.map(([, fields]) => fields)).toMatchObject([
    { accountHolderName: 'Анна', isPrimary: true },
    { isPrimary: false },
  ]);
});

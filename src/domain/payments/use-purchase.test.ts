import { renderHook } from '@testing-library/react-native';

import { holdScreen } from '@/core/screen-hold';
import '@/testing/fake-live';

import { usePurchase } from './use-purchase';

test('a payment that holds the screen fails at once, since it would wait for itself', async () => {
  jest.useFakeTimers();
  const sale = { records: 'productOrders', isPaid: async () => true };
  const { result } = renderHook(() => usePurchase({ ...sale, subject: 'cart', onPaid() {} }));
  const pay = () => result.current.pay('bags', async () => ({ id: 'o1', free: true }));
  await expect(holdScreen(pay)).rejects.toThrow('hold');
});

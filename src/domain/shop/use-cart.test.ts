import { act, renderHook } from '@testing-library/react-native';

import { signIn } from '@/testing/fake-live';

import { useCart } from './use-cart';

test('a screen opened later finds the cart full; the next account finds it empty', async () => {
  const catalogue = renderHook(useCart).result;
  await signIn('anna');
  act(() => ['bags', 'bags', 'cup'].forEach(catalogue.current.add));

  const cart = renderHook(useCart).result;
  expect(cart.current.count).toBe(3);

  await signIn('bold');
  expect(cart.current.items).toEqual([]);
});

import { act, renderHook } from '@testing-library/react-native';

import { signIn } from '@/testing/fake-live';

import { useCart } from './use-cart';

test('a screen opened later finds the cart full; the next account finds it empty', async () => {
  const catalogue = renderHook(useCart).result;
  await signIn('anna');
  act(() => {
    const { setQty } = catalogue.current;
    setQty('bags', 1);
    setQty('7', 2.7);
    setQty('cup', 1);
    setQty('cup', 0.5);
    setQty('bags', 3);
  });

  const cart = renderHook(useCart).result;
  expect(cart.current).toMatchObject({
    count: 5,
    items: [
      { productId: 'bags', qty: 3 },
      { productId: '7', qty: 2 },
    ],
  });

  await signIn('bold');
  expect(cart.current.items).toEqual([]);
});

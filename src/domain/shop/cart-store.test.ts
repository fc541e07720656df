import { createCartStore } from './cart-store';

test('quantities are whole and positive, in the order the products came in', () => {
  const cart = createCartStore();
  ['bags', '7', 'cup', 'tote', '7'].forEach(cart.add);
  cart.setQty('cup', 2.7);
  cart.setQty('tote', 0.5);
  cart.remove('bags');
  cart.add('bags');

  expect([...cart.get()]).toEqual([
    ['7', 2],
    ['cup', 2],
    ['bags', 1],
  ]);
});

test.each([
  ['the same account', 'anna', 1],
  ['another account', 'bold', 0],
  ['nobody', null, 0],
])('a cart seen next by %s holds %s', (_, uid, size) => {
  const cart = createCartStore();
  cart.belongTo('anna');
  cart.add('bags');
  cart.belongTo(uid);
  expect(cart.get().size).toBe(size);
});

test('a change gives readers a new map; clearing an empty cart tells nobody', () => {
  const cart = createCartStore();
  const listener = jest.fn();
  const before = cart.get();
  cart.subscribe(listener);

  cart.clear();
  expect(listener).not.toHaveBeenCalled();
  cart.add('bags');
  expect(listener).toHaveBeenCalledTimes(1);
  expect(before.size).toBe(0);
});

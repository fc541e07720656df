/*
 * Covers the toggle when points are chosen but can no longer be used.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PayModeToggle } from './pay-mode-toggle';

test('points that can no longer be used stay chosen, and only money can be pressed', () => {
  const onChange = jest.fn();
  render(
    <PayModeToggle mode="points" canUsePoints={false} accentFg="#000000" onChange={onChange} />,
  );

  fireEvent.press(screen.getByRole('radio', { name: 'Оноогоор төлөх', checked: true }));
  fireEvent.press(screen.getByRole('radio', { name: 'Мөнгөөр төлөх' }));
  // Comparing the whole call list shows that money was reported once and the disabled press
  // reported nothing.
  expect(onChange.mock.calls).toEqual([['money']]);
});

import { act, renderHook } from '@testing-library/react-native';

import { beginAuthHandoff, useAuthHandoffActive } from './auth-handoff';

test('is held until every flow has released it, however often one of them does', () => {
  const first = beginAuthHandoff();
  const second = beginAuthHandoff();
  const { result } = renderHook(useAuthHandoffActive);

  act(first);
  act(first);
  expect(result.current).toBe(true);

  act(second);
  expect(result.current).toBe(false);
});

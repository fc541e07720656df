import { withoutUndefined } from './call-payload';

test('undefined keys are dropped at every depth, and nulls stay', () => {
  const payload = { note: undefined, clear: null, lines: [{ qty: 1, size: undefined }] };
  expect(withoutUndefined(payload)).toStrictEqual({ clear: null, lines: [{ qty: 1 }] });
});

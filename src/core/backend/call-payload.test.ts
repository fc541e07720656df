import { serverMessage, withoutUndefined } from './call-payload';

test('undefined keys are dropped at every depth, and nulls stay', () => {
  const payload = { note: undefined, clear: null, lines: [{ qty: 1, size: undefined }] };
  expect(withoutUndefined(payload)).toStrictEqual({ clear: null, lines: [{ qty: 1 }] });
});

test.each([
  ['functions/not-found', 'Захиалга олдсонгүй. [404]', 'Захиалга олдсонгүй.'],
  ['functions/aborted', 'Мөр [2] буруу байна.', 'Мөр [2] буруу байна.'],
  ['functions/internal', 'internal [0]', ''],
  ['functions/deadline-exceeded', 'DEADLINE_EXCEEDED', ''],
  ['functions/unavailable', 'Backend error status: UNAVAILABLE [503]', ''],
  ['functions/internal', 'Response is not valid JSON object.', ''],
])('%s "%s" reads "%s"', (code, message, words) => {
  expect(serverMessage(code, message)).toBe(words);
});

import { callFailure, type CallKind } from './call-failure';
import { NoAnswer, Unrepeatable } from './failure';

const failed = (code: string, message: string) =>
  Object.assign(new Error(message), { code: `functions/${code}` });

test.each([
  ['not-found', 'Захиалга олдсонгүй. [404]', 'Захиалга олдсонгүй.'],
  ['aborted', 'Мөр [2] буруу байна.', 'Мөр [2] буруу байна.'],
  ['internal', 'Төлбөр амжилтгүй. [500]', 'Төлбөр амжилтгүй.'],
  ['unauthenticated', 'UNAUTHENTICATED', ''],
])('an answer of "%s" keeps the words of "%s"', (code, message, words) => {
  const failure = callFailure(failed(code, message), 'act');
  expect(failure).toMatchObject({ code: `functions/${code}`, message: words });
  expect(failure).not.toBeInstanceOf(NoAnswer);
});

const SILENCES = [
  failed('internal', 'internal [0]'),
  failed('internal', 'Response is not valid JSON object.'),
  failed('deadline-exceeded', 'DEADLINE_EXCEEDED'),
  failed('unavailable', 'Backend error status: UNAVAILABLE [503]'),
];

test.each<[CallKind, isUnknown: boolean, mayRepeat: boolean]>([
  ['ask', false, true],
  ['save', true, true],
  ['act', true, false],
])(
  'without an answer to "%s", its outcome is unknown: %s, it may be repeated: %s',
  (kind, ...end) => {
    for (const silence of SILENCES) {
      const failure = callFailure(silence, kind);
      expect([failure instanceof NoAnswer, !(failure instanceof Unrepeatable)]).toEqual(end);
    }
  },
);

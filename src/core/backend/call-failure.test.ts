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

const SERVER_FAULT = [failed('internal', 'INTERNAL [500]')];

test.each<[CallKind, what: string, isUnknown: boolean, mayRepeat: boolean, causes: Error[]]>([
  ['ask', 'silence', false, true, SILENCES],
  ['save', 'silence', true, true, SILENCES],
  ['act', 'silence', true, false, SILENCES],
  ['save', 'a fault of the server', false, true, SERVER_FAULT],
  ['act', 'a fault of the server', true, false, SERVER_FAULT],
])(
  'when "%s" meets %s, its outcome is unknown: %s, it may be repeated: %s',
  (kind, _, isUnknown, mayRepeat, causes) => {
    for (const cause of causes) {
      const failure = callFailure(cause, kind);
      expect(failure instanceof NoAnswer).toBe(isUnknown);
      expect(!(failure instanceof Unrepeatable)).toBe(mayRepeat);
    }
  },
);

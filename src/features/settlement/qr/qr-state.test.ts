import { minutesAndSeconds, qrState } from './qr-state';

test.each([
  ['pending', 1, undefined, false],
  ['pending', 0, 'Код хүчингүй болсон', true],
  ['locked', 0, undefined, false],
  ['expired', 900, 'Код хүчингүй болсон', true],
  ['payment_failed', 900, 'Код хүчингүй болсон', true],
  ['disputed', 900, 'Маргаан гарсан', true],
  ['auto_credited', 900, 'Автоматаар олгосон', false],
  ['cancelled_by_center', 900, 'Цэгээс цуцалсан', false],
  ['cancelled_by_dispute', 900, 'Маргаанаар цуцлагдсан', false],
  ['from_a_newer_server', 0, undefined, false],
])(
  'a %s code with %d seconds left is covered by %s',
  (status, secondsLeft, cover, needsRestart) => {
    expect(qrState({ status }, secondsLeft)).toEqual({ cover, needsRestart });
  },
);

test('the countdown pads both parts and does not cap the minutes', () => {
  expect([0, 65, 1800, 6001].map(minutesAndSeconds)).toEqual(['00:00', '01:05', '30:00', '100:01']);
});

import { DAY_MS, MINUTE_MS } from '@/core/format/calendar';

import { avatarCooldownDaysLeft } from './avatar-cooldown';

test.each([
  [-MINUTE_MS, 7],
  [0, 7],
  [6 * DAY_MS + MINUTE_MS, 1],
  [7 * DAY_MS, 0],
  [30 * DAY_MS, 0],
])('%d ms after a change of photo, %d days are left', (elapsed, days) => {
  expect(avatarCooldownDaysLeft({ avatarUpdatedAt: new Date(0) }, elapsed)).toBe(days);
});

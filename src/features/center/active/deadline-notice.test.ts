import { HOUR_MS } from '@/core/format/calendar';
import { TRANSLATORS } from '@/core/language/translate';

import { deadlineNotice } from './deadline-notice';

test.each([
  [24, null],
  [23.6, { tone: 'amber', text: 'Хугацаа дуусахад 24 цаг' }],
  [0, { tone: 'amber', text: 'Хугацаа дуусахад 1 цаг' }],
  [-0.01, { tone: 'red', text: 'Хугацаа хэтэрсэн' }],
  [undefined, null],
])('%s hours before the deadline', (hours, notice) => {
  const expiresAt = hours === undefined ? undefined : new Date(hours * HOUR_MS);
  expect(deadlineNotice({ expiresAt }, 0, TRANSLATORS.mn)).toEqual(notice);
});

import { countingBooking } from './counting-booking';

test.each([
  [[], undefined],
  [['pending_payment', 'cancelled'], 'pending_payment'],
  [['pending_payment', 'confirmed'], 'pending_payment'],
  [['confirmed', 'cancelled'], 'confirmed'],
  [['cancelled', 'pending_payment'], 'cancelled'],
  [['cancelled', 'confirmed'], 'confirmed'],
  [['cancelled', 'pending_payment', 'confirmed'], 'confirmed'],
  [['completed', 'confirmed'], 'completed'],
])('of the bookings %j, newest first, %s counts', (statuses, counting) => {
  expect(countingBooking(statuses.map((status) => ({ status })))?.status).toBe(counting);
});

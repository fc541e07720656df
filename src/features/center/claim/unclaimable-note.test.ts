import { unclaimableNote } from './unclaimable-note';

const TAKEN = 'Энэ захиалгыг өөр цэг авсан байна.';

test.each([
  ['open', undefined, null],
  ['claimed', 'rival', TAKEN],
  ['awaiting_verification', 'rival', TAKEN],
  ['completed', 'rival', TAKEN],
  ['claimed', 'me', 'Захиалга хүлээн авсан'],
  ['cancelled', 'rival', 'Цуцлагдсан'],
  ['expired', undefined, 'Хугацаа дууссан'],
])('an order that is %s and claimed by %s says %s', (status, claimedByCenterId, note) => {
  expect(unclaimableNote({ status, claimedByCenterId }, 'me')).toBe(note);
});

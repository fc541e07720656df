import { detailsChanges, detailsErrors, emailChangeProblem } from './profile-rules';

const ACCOUNT = { displayName: 'Хулан', phone: '+976 9900 0001' };

test.each([
  [' Хулан ', '99000001', null],
  ['Хулангоо', '99000001', { displayName: 'Хулангоо' }],
  ['Хулангоо', '88000001', { displayName: 'Хулангоо', phone: '88000001' }],
  ['Хулан', '', { phone: '' }],
])('"%s", "%s" changes %j', (name, phone, changes) => {
  expect(detailsChanges({ name, phone }, ACCOUNT)).toEqual(changes);
});

test.each([
  [' ', '9900', { name: 'Нэр оруулна уу.', phone: 'Утасны дугаар буруу байна.' }],
  ['а'.repeat(51), '', { name: '50 тэмдэгтээс ихгүй.' }],
  ['а'.repeat(50), '99000001', {}],
])('"%s", "%s" is refused with %j', (name, phone, errors) => {
  expect(detailsErrors({ name, phone })).toEqual(errors);
});

test.each([
  ['new@velmora', 'secret', 'Зөв и-мэйл хаяг оруулна уу.'],
  ['Staff@Velmora.mn', '', 'Шинэ и-мэйл одоогийнхтой ижил байна.'],
  ['new@velmora.mn', '', 'Одоогийн нууц үгээ оруулна уу.'],
  ['new@velmora.mn', 'secret', null],
])('a change to "%s" with the password "%s": %s', (address, password, problem) => {
  expect(emailChangeProblem(address, password, 'staff@velmora.mn')).toBe(problem);
});

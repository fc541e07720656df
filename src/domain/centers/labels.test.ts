import { centerDistrictLabel, centerInitials, centerLocationLabel, formatDistance } from './labels';

test.each([
  [0.25, '250 м'],
  [0.9996, '1000 м'],
  [1, '1.0 км'],
  [14.96, '15.0 км'],
])('%d km reads %s', (km, text) => {
  expect(formatDistance(km)).toBe(text);
});

test.each([
  ['  ', 'Т'],
  ['эко', 'ЭК'],
  [' Ногоон  эргэлт ХХК', 'НЭ'],
])('"%s" has the initials %s', (name, initials) => {
  expect(centerInitials(name)).toBe(initials);
});

test.each([
  [{ district: 'HUD', address: { formatted: 'Баянзүрх' } }, 'Хан-Уул дүүрэг', 'Хан-Уул дүүрэг'],
  [{ address: { formatted: 'Сансар, Баянзүрх' } }, 'Баянзүрх дүүрэг', 'Баянзүрх дүүрэг'],
  [{ aimag: 'Төв', soum: 'Зуунмод' }, 'Төв, Зуунмод', 'Төв, Зуунмод'],
  [
    { aimag: 'Сэлэнгэ', soum: 'Сүхбаатар', address: { formatted: 'Сүхбаатар, 3-р баг' } },
    'Сэлэнгэ, Сүхбаатар',
    'Сэлэнгэ, Сүхбаатар',
  ],
  [{ address: { formatted: '5-р байр' } }, 'Улаанбаатар дүүрэг', '5-р байр'],
  [{}, 'Улаанбаатар дүүрэг', 'Улаанбаатар'],
])('%j lies in "%s", on the map in "%s"', (center, district, location) => {
  expect(centerDistrictLabel(center, (text) => text)).toBe(district);
  expect(centerLocationLabel(center)).toBe(location);
});

import { producerInitials, producerKindShort, producerLabel, producerTone } from './requester';

test.each([
  ['org', 'soh', ' Нарлаг   өргөө СӨХ', ['Байгууллага · Нарлаг   өргөө СӨХ', 'СӨХ', 'НӨ', 'blue']],
  ['org', 'llc', 'тэнгэр', ['Байгууллага · тэнгэр', 'Байгууллага', 'ТЭ', 'blue']],
  ['regular', 'soh', 'б', ['Хувь хүн · б', 'Хувь хүн', 'Б', 'coral']],
  ['toString', undefined, 'Бат', ['Бат', '', 'БА', 'green']],
  ['regular', undefined, '  ', [null, 'Хувь хүн', '?', 'coral']],
])('%s (%s) named "%s"', (requesterType, requesterOrgType, requesterName, shown) => {
  const order = { requesterType, requesterOrgType, requesterName };
  expect(
    [producerLabel, producerKindShort, producerInitials, producerTone].map((rule) => rule(order)),
  ).toEqual(shown);
});

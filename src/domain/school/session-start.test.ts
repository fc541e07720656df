import { schoolRecord } from './records';
import { checkStart, EMPTY_START, schoolsAt } from './session-start';

const SCHOOLS = [
  schoolRecord.read('a', { aimagKey: 'UB', districtKey: 'SBD', districtName: 'Сүхбаатар' }),
  schoolRecord.read('b', { aimagKey: 'UB', districtKey: 'BZD', districtName: 'Баянзүрх' }),
  schoolRecord.read('c', { aimagKey: 'TUV', districtName: 'Зуунмод' }),
];

test.each([
  ['UB', '', ['a', 'b']],
  ['UB', 'BZD', ['b']],
  ['TUV', ' Зуунмод ', ['c']],
  ['TUV', 'Зуун', []],
])('the schools of %s, %j are %j', (aimagKey, district, ids) => {
  const listed = schoolsAt(SCHOOLS, { ...EMPTY_START, aimagKey, district });
  expect(listed.map((school) => school.schoolId)).toEqual(ids);
});

test.each([
  [{ schoolId: 'a', khoroo: '7' }, { request: { schoolId: 'a' } }],
  [{ schoolName: ' ', district: 'SBD' }, { problem: 'Сургуулиа сонгох эсвэл нэрийг нь бичнэ үү.' }],
  [{ schoolName: 'Шинэ', district: ' ' }, { problem: 'Аймаг/нийслэл ба дүүрэг/сумаа сонгоно уу.' }],
  [
    { schoolName: ' Шинэ ', district: 'SBD', khoroo: ' ' },
    { request: { school: { name: 'Шинэ', aimagKey: 'UB', district: 'SBD' } } },
  ],
  [
    { schoolName: 'Шинэ', district: 'SBD', khoroo: '5-р хороо' },
    { request: { school: { name: 'Шинэ', aimagKey: 'UB', district: 'SBD', khoroo: '5' } } },
  ],
])('starting with %j gives %j', (fields, outcome) => {
  expect(checkStart({ ...EMPTY_START, ...fields })).toEqual(outcome);
});

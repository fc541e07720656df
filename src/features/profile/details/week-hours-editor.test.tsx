import { fireEvent, render, screen } from '@testing-library/react-native';

import { TONES } from '@/design-system/theme/accents';

import { WeekHoursEditor } from './week-hours-editor';

const LATE = { from: '12:00', to: '22:00' };
const EARLY = { from: '07:00', to: '15:00' };
const CLOSED = { mon: null, tue: null, wed: null, thu: null, fri: null, sat: null, sun: null };

test.each([
  ['switch', 'Даваа', { mon: { from: '09:00', to: '18:00' }, tue: LATE, fri: EARLY }],
  ['switch', 'Мягмар', { fri: EARLY }],
  ['button', 'Бүх ажлын өдөрт ижил цаг тавих', { tue: LATE, fri: LATE }],
])('the %s "%s" reports all seven days', (role, name, open) => {
  const onChange = jest.fn();
  render(
    <WeekHoursEditor value={{ tue: LATE, fri: EARLY }} onChange={onChange} accent={TONES.green} />,
  );

  fireEvent.press(screen.getByRole(role, { name }));

  expect(onChange.mock.calls).toEqual([[{ ...CLOSED, ...open }]]);
});

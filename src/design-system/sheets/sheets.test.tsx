import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Modal, Text } from 'react-native';

import { KeyboardInset } from './keyboard-inset';
import { ModalSheet } from './modal-sheet';
import { SelectField } from './select-field';

const FIELD = {
  title: 'Материал',
  emptyLabel: 'Сонгох',
  clearLabel: 'Бүгд',
  options: [
    { id: 'glass', label: 'Шил' },
    { id: 'paper', label: 'Цаас' },
    { id: 'metal', label: 'Төмөр' },
  ],
};

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));
const open = () => press(/^Материал: /);
const isOpen = () => screen.queryByText('Болсон') !== null;

describe('a select field', () => {
  test.each([
    [[], 'Сонгох'],
    [['paper'], 'Цаас'],
    [['gone'], 'Сонгох'],
    [['glass', 'paper'], '2 материал'],
  ])('shows %j as "%s"', (value, text) => {
    render(
      <SelectField {...FIELD} multiple countNoun="материал" value={value} onChange={jest.fn()} />,
    );
    expect(screen.getByRole('button')).toHaveTextContent(text);
  });

  test.each([
    ['Шил', 'glass'],
    ['Цаас', 'paper'],
    ['Бүгд', null],
  ])('of one choice reports "%s" and closes', (row, id) => {
    const onChange = jest.fn();
    render(<SelectField {...FIELD} value="paper" onChange={onChange} />);
    open();
    expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Цаас');

    press(row);

    expect(onChange.mock.calls).toEqual([[id]]);
    expect(isOpen()).toBe(false);
  });

  test('of several choices appends, drops and clears until it is done', () => {
    const onChange = jest.fn();
    render(<SelectField {...FIELD} multiple value={['metal', 'paper']} onChange={onChange} />);
    open();

    ['Шил', 'Төмөр', 'Бүгд'].forEach(press);
    expect(onChange.mock.calls).toEqual([[['metal', 'paper', 'glass']], [['paper']], [[]]]);

    fireEvent.press(screen.getByText('Болсон'));
    expect(isOpen()).toBe(false);
  });
});

test.each([
  [false, 2],
  [true, 0],
])(
  'a sheet with locked=%s is closed %i times by its backdrop and the back action',
  (locked, times) => {
    const onClose = jest.fn();
    render(
      <ModalSheet title="Цуцлах" locked={locked} onClose={onClose}>
        <Text>Шалтгаан</Text>
      </ModalSheet>,
    );

    fireEvent.press(screen.getByText('Шалтгаан'));
    fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
    fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

    expect(onClose).toHaveBeenCalledTimes(times);
  },
);

test('content makes room for the keyboard, also one that was up before it, and takes it back', () => {
  render(<KeyboardInset>{null}</KeyboardInset>);

  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 280 } }));
  expect(screen.root).toHaveStyle({ paddingBottom: 280 });

  screen.unmount();
  render(<KeyboardInset>{null}</KeyboardInset>);
  expect(screen.root).toHaveStyle({ paddingBottom: 280 });

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
});

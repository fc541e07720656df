import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { noteChange } from '@/core/screen-hold';

import { PrimaryButton } from './buttons';
import { PlateInput } from './plate-input';
import { SearchField } from './search-field';

test('a primary button fills readably, and ignores presses while disabled', () => {
  const onPress = jest.fn();
  render(<PrimaryButton onPress={onPress}>Илгээх</PrimaryButton>);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#bf5433' });
  fireEvent.press(screen.getByRole('button'), { nativeEvent: {} });

  screen.rerender(
    <PrimaryButton disabled onPress={onPress}>
      Илгээх
    </PrimaryButton>,
  );
  fireEvent.press(screen.getByRole('button'));

  expect(screen.getByRole('button')).toBeDisabled();
  // The touch event must not reach a handler that takes an optional argument.
  expect(onPress.mock.calls).toEqual([[]]);
});

test('a primary button turns the colour given for it while it is pressed', () => {
  render(<PrimaryButton accentPressed="#123456">Илгээх</PrimaryButton>);
  const button = screen.getByRole('button');
  fireEvent(button, 'responderGrant', { persist: jest.fn(), nativeEvent: {} });
  expect(button).toHaveStyle({ backgroundColor: '#123456' });
});

test('a finger presses nothing that has only just come to lie under it', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<PrimaryButton onPress={onPress}>Цуцлах</PrimaryButton>);
  const press = (nativeEvent: object) =>
    fireEvent.press(screen.getByRole('button'), { nativeEvent });

  noteChange();
  press({ pageX: 40 });
  expect(onPress).not.toHaveBeenCalled();
  // A keyboard and a screen reader name what they press.
  press({});
  expect(onPress).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(600);
  press({ pageX: 40 });
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a plate keeps its letters as typed, reports capitals, and follows an outside change', () => {
  const onChange = jest.fn();
  const letters = () => screen.getByPlaceholderText('УБА');
  render(<PlateInput onChange={onChange} />);

  fireEvent.changeText(screen.getByPlaceholderText('1234'), '12a3');
  expect(onChange).toHaveBeenLastCalledWith('123 ');
  screen.rerender(<PlateInput value="123 " onChange={onChange} />);

  fireEvent.changeText(letters(), 'уXб');
  expect(onChange).toHaveBeenLastCalledWith('123 УБ');
  screen.rerender(<PlateInput value="123 УБ" onChange={onChange} />);
  expect(letters()).toHaveDisplayValue('уб');

  screen.rerender(<PlateInput value="5678 ХАА" onChange={onChange} />);
  expect(letters()).toHaveDisplayValue('ХАА');
});

test('a search field offers to clear itself only while it holds text', () => {
  function Search() {
    const [text, setText] = useState('шил');
    return (
      <SearchField value={text} onChangeText={setText} placeholder="Хайх" clearLabel="Арилгах" />
    );
  }
  render(<Search />);

  fireEvent.press(screen.getByRole('button', { name: 'Арилгах' }));

  expect(screen.getByLabelText('Хайх')).toHaveDisplayValue('');
  expect(screen.queryByRole('button')).toBeNull();
});

import { fireEvent, render, screen } from '@testing-library/react-native';

import { AuthField } from './auth-field';

test('a Latin-only field drops other letters, and warns in place of its hint until a clean change', () => {
  const onChangeText = jest.fn();
  render(<AuthField latinOnly label="Нэр" hint="Зөвлөмж" value="" onChangeText={onChangeText} />);

  fireEvent.changeText(screen.getByLabelText('Нэр'), 'baт é\t1');
  expect(onChangeText).toHaveBeenLastCalledWith('ba 1');
  expect(screen.getByRole('alert')).toHaveTextContent(/^Латин үсгээр бичнэ үү/);
  expect(screen.queryByText('Зөвлөмж')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Нэр'), 'bat');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByText('Зөвлөмж')).toBeOnTheScreen();
});

test('a password is masked until it is revealed, and never corrected', () => {
  render(<AuthField password label="Нууц үг" value="secret" />);
  const input = () => screen.getByLabelText('Нууц үг').props;
  expect(input()).toMatchObject({ secureTextEntry: true, autoCapitalize: 'none' });

  fireEvent.press(screen.getByRole('button', { name: 'Харуулах' }));

  expect(input()).toMatchObject({ secureTextEntry: false, autoCorrect: false });
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { LanguageContext } from '@/core/language/use-t';
import { IconPlus } from '@/design-system';

import {
  AdminBtn,
  AdminScreen,
  AgeBadge,
  AppBarAction,
  ConfirmModal,
  InboxCard,
  NumStepper,
  RowSwitch,
  TogglePill,
} from '.';

jest.mock('expo-router', () => ({ useNavigationContainerRef: () => ({}), usePathname: () => '/' }));
jest.mock('firebase/auth', () => ({
  ...jest.requireActual('firebase/auth'),
  onIdTokenChanged: () => () => {},
}));

const ignore = () => {};

const inEnglish = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <LanguageContext value={{ lang: 'en', setLang: ignore }}>{children}</LanguageContext>
  </SafeAreaInsetsContext>
);

const button = (name: string) => screen.getByRole('button', { name });

test('a read-only frame says so, and stops what would change a record', () => {
  const page = (readOnly: boolean) => (
    <AdminScreen
      title="Page"
      readOnly={readOnly}
      actions={
        <>
          <AppBarAction gated icon={IconPlus} label="gated" onPress={ignore} />
          <AppBarAction icon={IconPlus} label="ungated" onPress={ignore} />
        </>
      }
    >
      <AdminBtn onPress={ignore}>ink</AdminBtn>
      <AdminBtn tone="ghost" onPress={ignore}>
        ghost
      </AdminBtn>
      <AdminBtn tone="red" allowReadOnly onPress={ignore}>
        allowed
      </AdminBtn>
      <RowSwitch on onLabel="switch" offLabel="" onPress={ignore} />
      <TogglePill on onLabel="pill" offLabel="" onPress={ignore} />
      <ConfirmModal open title="Sure?" confirmLabel="Yes" onClose={ignore} />
    </AdminScreen>
  );

  render(page(true), { wrapper: inEnglish });
  expect(screen.getByText('Read-only mode')).toBeOnTheScreen();
  expect(screen.queryByText('Sure?')).toBeNull();
  ['gated', 'ink', 'switch'].forEach((name) => expect(button(name)).toBeDisabled());
  ['ungated', 'ghost', 'allowed', 'pill'].forEach((name) => expect(button(name)).toBeEnabled());

  screen.rerender(page(false));
  expect(screen.queryByText('Read-only mode')).toBeNull();
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button', { disabled: true })).toEqual([]);
});

test.each([
  [23, '23 h'],
  [25, '1 day 1h'],
  [53, '2 days 5h'],
])('%d hours of waiting read "%s"', (hours, text) => {
  render(<AgeBadge hours={hours} />, { wrapper: inEnglish });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  [{ value: 0, min: 0 }, 'Нэмэх', 1],
  [{ value: 0, min: 0 }, 'Хасах', undefined],
  [{ value: -5, min: 0 }, 'Нэмэх', 0],
  [{ value: 4, max: 6, step: 5 }, 'Нэмэх', 6],
  [{ value: 6, max: 6 }, 'Нэмэх', undefined],
])('a stepper at %j, pressed on "%s", gives %s', (props, name, next) => {
  const onChange = jest.fn();
  render(<NumStepper {...props} onChange={onChange} />);
  fireEvent.press(button(name));
  expect(onChange.mock.calls[0]?.[0]).toBe(next);
});

test('a double tap does not reach the button that a card’s new status puts under the finger', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const card = (status: string, button: string) => (
    <InboxCard
      title="Бат"
      status={status}
      tone="green"
      buttons={<AdminBtn onPress={onPress}>{button}</AdminBtn>}
    >
      {null}
    </InboxCard>
  );
  render(card('Confirmed', 'Cancel'), { wrapper: inEnglish });
  screen.rerender(card('Cancelled', 'Approve'));

  fireEvent.press(screen.getByText('Approve'));
  expect(onPress).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByText('Approve'));
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

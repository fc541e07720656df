import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useEmailCode } from '@/domain/credentials/use-email-code';
import { fakeServer } from '@/testing/fake-server';

import { OtpStep } from './otp-step';

function Form() {
  const { code, setCode, resendIn, request } = useEmailCode('login');
  return (
    <OtpStep
      email="bat@example.mn"
      code={code}
      onCodeChange={setCode}
      resendIn={resendIn}
      onResend={() => request('').catch(() => {})}
      onBack={() => {}}
      error={null}
    />
  );
}

test('the box keeps the first six digits of what is pasted', () => {
  render(<Form />);
  fireEvent.changeText(screen.getByLabelText('Баталгаажуулах код'), 'код: 123 456-78');
  expect(screen.getByLabelText('Баталгаажуулах код')).toHaveDisplayValue('123456');
});

test('a double press asks for one code, and the next waits a full minute', async () => {
  jest.useFakeTimers();
  const server = fakeServer({ requestEmailOtp: () => ({ otpId: 'otp' }) });
  render(<Form />);

  fireEvent.press(screen.getByText('Кодыг дахин илгээх'));
  fireEvent.press(screen.getByText('Кодыг дахин илгээх'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(server.calls).toEqual([['requestEmailOtp', { purpose: 'login' }]]);

  for (let second = 0; second < 59; second++) act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('button', { name: 'Дахин илгээх (1с)' })).toBeDisabled();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('button', { name: 'Кодыг дахин илгээх' })).toBeEnabled();
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { answerQuery, failRead } from '@/testing/fake-live';
import { fakeServer } from '@/testing/fake-server';

import { ContractSign } from './contract-sign';

const consent = () => screen.getByRole('checkbox');
const accept = () => screen.getByRole('button', { name: 'Зөвшөөрч баталгаажуулах' });
const publish = (body: string) =>
  answerQuery('contractTemplates', { t1: { active: true, version: 1, title: 'Гэрээ', body } });

test('the built-in text can be signed only once it is known that no template replaces it', () => {
  render(<ContractSign role="org" />);
  fireEvent.press(consent());
  expect(accept()).toBeDisabled();

  failRead('contractTemplates');
  expect(accept()).toBeEnabled();
});

test('consent is dropped when the text changes, and only then', () => {
  render(<ContractSign role="org" />);
  publish('**Нэг**');
  fireEvent.press(consent());
  publish('**Нэг**');
  expect(screen.getByText('**Нэг**')).toBeOnTheScreen();
  expect(consent()).toBeChecked();

  publish('Хоёр');
  expect(consent()).not.toBeChecked();
  expect(accept()).toBeDisabled();
});

test('a failed signing can be repeated; a successful one cannot', async () => {
  render(<ContractSign role="center" />);
  answerQuery('contractTemplates', {});
  fireEvent.press(consent());

  fakeServer({});
  await act(async () => fireEvent.press(accept()));
  expect(await screen.findByText(/хариу ирсэнгүй/)).toBeOnTheScreen();

  const { calls } = fakeServer({ signContract: () => null });
  await act(async () => fireEvent.press(accept()));
  expect(calls).toEqual([['signContract', { acceptedTerms: true }]]);
  expect(screen.getByRole('button', { name: 'Баталгаажуулж байна…' })).toBeDisabled();
});

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { userProfileRecord } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';
import { LanguageContext } from '@/core/language/use-t';
import { TONES } from '@/design-system/theme';
import { fakeServer } from '@/testing/fake-server';

import { LanguageChips } from './language-chips';

test('the account keeps the language chosen last, even before it shows the one before', async () => {
  const { calls } = fakeServer({ updateUserProfile: () => ({}) });
  const account = userProfileRecord.read('u1', { profile: { language: 'mn' } });
  function Page() {
    const [lang, setLang] = useState<AppLanguage>('mn');
    return (
      <LanguageContext value={{ lang, setLang }}>
        <LanguageChips account={account} accent={TONES.coral} />
      </LanguageContext>
    );
  }
  render(<Page />);

  for (const letters of ['EN', 'МН', 'МН']) {
    fireEvent.press(screen.getByText(letters));
    await waitFor(() => expect(screen.getByRole('button', { name: letters })).toBeEnabled());
  }

  expect(calls.map(([, args]) => args)).toEqual([
    { updates: { profile: { language: 'en' } } },
    { updates: { profile: { language: 'mn' } } },
  ]);
});

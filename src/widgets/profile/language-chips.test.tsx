import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { userProfileRecord } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';
import { LanguageContext } from '@/core/language/use-t';
import { TONES } from '@/design-system/theme';

import { LanguageChips } from './language-chips';

test('the account keeps the language chosen last, even before it shows the one before', async () => {
  const updateProfile = jest.fn(async () => true);
  const account = userProfileRecord.read('u1', { profile: { language: 'mn' } });
  function Page() {
    const [lang, setLang] = useState<AppLanguage>('mn');
    const updater = { updateProfile, updating: false, error: null };
    return (
      <LanguageContext value={{ lang, setLang }}>
        <LanguageChips account={account} updater={updater} accent={TONES.coral} />
      </LanguageContext>
    );
  }
  render(<Page />);

  for (const letters of ['EN', 'МН', 'МН']) {
    await act(async () => void fireEvent.press(screen.getByText(letters)));
  }

  expect(updateProfile.mock.calls).toEqual([
    [{ profile: { language: 'en' } }],
    [{ profile: { language: 'mn' } }],
  ]);
});

import type { UserProfile } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';
import { useLang } from '@/core/language/use-t';
import { Chip } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import type { ProfileUpdater } from '@/domain/account/use-update-profile';

const LANGUAGES = ['mn', 'en'] as const;
export const LANGUAGE_LETTERS: Record<AppLanguage, string> = { mn: 'МН', en: 'EN' };

export interface LanguageChipsProps {
  account: UserProfile;
  updater: ProfileUpdater;
  accent: Accent;
}

/** Switches the language at once, and has the account keep it. */
export function LanguageChips({ account, updater, accent }: LanguageChipsProps) {
  const { lang, setLang } = useLang();

  function choose(language: AppLanguage) {
    setLang(language);
    // The account may not show yet what was chosen a moment ago.
    if (lang !== language || account.profile.language !== language) {
      void updater.updateProfile({ profile: { language } });
    }
  }

  return LANGUAGES.map((each) => (
    <Chip key={each} active={each === lang} accent={accent} onPress={() => choose(each)}>
      {LANGUAGE_LETTERS[each]}
    </Chip>
  ));
}

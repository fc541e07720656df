import type { UserProfile } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';
import { useLang } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { Chip } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import { updateUserProfile } from '@/domain/account/profile-calls';

const LANGUAGES = ['mn', 'en'] as const;
export const LANGUAGE_LETTERS: Record<AppLanguage, string> = { mn: 'МН', en: 'EN' };

export interface LanguageChipsProps {
  account: UserProfile;
  accent: Accent;
}

/** Switches the language at once, and has the account keep it. Only the chips wait for that. */
export function LanguageChips({ account, accent }: LanguageChipsProps) {
  const { lang, setLang } = useLang();
  const saving = useAction((language: AppLanguage) =>
    updateUserProfile({ updates: { profile: { language } } }),
  );

  function choose(language: AppLanguage) {
    setLang(language);
    // The account may not show yet what was chosen a moment ago.
    if (lang !== language || account.profile.language !== language) {
      void saving.run(language);
    }
  }

  return LANGUAGES.map((each) => (
    <Chip
      key={each}
      active={each === lang}
      accent={accent}
      disabled={saving.busy}
      onPress={() => choose(each)}
    >
      {LANGUAGE_LETTERS[each]}
    </Chip>
  ));
}

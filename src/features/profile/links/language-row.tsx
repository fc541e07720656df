import type { UserProfile } from '@/core/identity/account';
import type { AppLanguage } from '@/core/language/translate';
import { useLang, useT } from '@/core/language/use-t';
import { Chip } from '@/design-system';
import type { Accent } from '@/design-system/theme';
import type { ProfileUpdater } from '@/domain/account/use-update-profile';

import { Row } from '../rows';

const LANGUAGES = ['mn', 'en'] as const;
const LETTERS: Record<AppLanguage, string> = { mn: 'МН', en: 'EN' };

interface LanguageRowProps {
  account: UserProfile;
  updater: ProfileUpdater;
  accent: Accent;
}

/** Switches the language at once, and lets the account know without waiting for it. */
export function LanguageRow({ account, updater, accent }: LanguageRowProps) {
  const t = useT();
  const { lang, setLang } = useLang();

  function choose(language: AppLanguage) {
    setLang(language);
    if (account.profile.language !== language) {
      void updater.updateProfile({ profile: { language } });
    }
  }

  return (
    <Row icon={LETTERS[lang]} label={t('Хэл')}>
      {LANGUAGES.map((each) => (
        <Chip key={each} active={each === lang} accent={accent} onPress={() => choose(each)}>
          {LETTERS[each]}
        </Chip>
      ))}
    </Row>
  );
}

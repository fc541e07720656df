import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { storage } from '@/core/device/storage';
import { useUserProfile } from '@/core/identity/use-auth';

import { setActiveLang, type AppLanguage } from './translate';
import { LanguageContext } from './use-t';

const STORAGE_KEY = 'velm:lang';

function remember(lang: AppLanguage) {
  storage.set(STORAGE_KEY, lang).catch(() => {});
}

/** The language chosen in this run, else the profile's, else the device's last one, else Mongolian. */
export function LanguageProvider({ children }: PropsWithChildren) {
  const ofProfile = useUserProfile().profile?.profile.language;
  const [chosen, setChosen] = useState<AppLanguage>();
  const [stored, setStored] = useState<AppLanguage>();

  // So that signing out does not switch the language back.
  if (ofProfile && ofProfile !== stored) setStored(ofProfile);

  useEffect(() => {
    storage.get(STORAGE_KEY).then(
      (value) => {
        if (value === 'mn' || value === 'en') setStored((newer) => newer ?? value);
      },
      () => {},
    );
  }, []);

  useEffect(() => {
    if (ofProfile) remember(ofProfile);
  }, [ofProfile]);

  const lang = chosen ?? ofProfile ?? stored ?? 'mn';
  setActiveLang(lang);

  const value = useMemo(
    () => ({
      lang,
      setLang: (next: AppLanguage) => {
        setChosen(next);
        remember(next);
      },
    }),
    [lang],
  );

  return <LanguageContext value={value}>{children}</LanguageContext>;
}

/*
 * Shows the intro slides on a first visit and otherwise passes straight on to sign-up. Both the
 * skip and the last button end in `finish`.
 */
import { useEffect, useState } from 'react';

import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { hasSeenIntro, markIntroSeen } from '@/domain/platform/intro-seen';

import { IntroPager } from './intro-pager';
import { INTRO_SLIDES } from './slides';

/** Explains the platform once on each device, then leads to sign-up. */
export function IntroCarousel() {
  const { go } = useNav();
  // Stays false until the stored flag has been read, so a returning user never sees the slides
  // flash by.
  const [firstVisit, setFirstVisit] = useState(false);
  const finish = useAction(async () => {
    // Awaited before leaving, so a failure here keeps the user on the slides.
    await markIntroSeen();
    go('/signup', { replace: true });
  });

  useEffect(() => {
    void hasSeenIntro().then((seen) => {
      if (seen) go('/signup', { replace: true });
      else setFirstVisit(true);
    });
  }, [go]);

  if (!firstVisit) return null;
  return <IntroPager slides={INTRO_SLIDES} onFinish={finish.run} showLanguageToggle />;
}

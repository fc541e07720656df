import { useNav } from '@/core/navigation/use-nav';

import { IntroPager } from './intro-pager';
import { WELCOME_SLIDES } from './slides';

/** Greets a household that has just signed up. */
export function Welcome() {
  const { go } = useNav();
  return <IntroPager slides={WELCOME_SLIDES} onFinish={() => go('/user', { replace: true })} />;
}

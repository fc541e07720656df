import { useEffect } from 'react';

import { useNav } from '@/core/navigation/use-nav';

/** Asks for the move after every render: an early one is lost if its section was still closed. */
export function GateRedirect({ href }: { href: string }) {
  const { go } = useNav();
  useEffect(() => go(href, { replace: true }));
  return null;
}

import { usePathname } from 'expo-router';

import { useNav } from '@/core/navigation/use-nav';

/** Opens a section of the console in place of the pages stacked so far, unless it is on show. */
export function useOpenSection(): (path: string) => void {
  const { openSection } = useNav();
  const current = usePathname();

  return (path) => {
    if (path !== current) openSection(path);
  };
}

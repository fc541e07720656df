import type { ReactNode } from 'react';

import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { CenteredMessage } from '@/widgets/frames/centered-message';

/** Shows its children while someone is signed in. */
export function SignedIn({ children }: { children: ReactNode }) {
  const t = useT();
  return useUid() ? children : <CenteredMessage>{t('Нэвтэрнэ үү.')}</CenteredMessage>;
}

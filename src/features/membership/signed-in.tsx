import type { ReactNode } from 'react';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { LoaderScreen } from '@/design-system';
import { CenteredMessage } from '@/widgets/frames/centered-message';

/** Shows its children once someone is known to be signed in. */
export function SignedIn({ children }: { children: ReactNode }) {
  const t = useT();
  const { user, loading } = useAuth();

  if (loading) return <LoaderScreen />;
  return user ? children : <CenteredMessage>{t('Нэвтэрнэ үү.')}</CenteredMessage>;
}

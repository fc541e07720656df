import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useLogOut } from '@/core/session/use-log-out';
import { IconSearch } from '@/design-system/icons';

import { accountFacts } from '../gate/account-facts';
import { StatusPage } from './status-page';

/** The page of an unknown path. Staff have no profile page to log out from, so they can here. */
export function NotFoundScreen() {
  const t = useT();
  const { go } = useNav();
  const logOut = useLogOut();
  const { user, claims } = useAuth();
  const { kind } = accountFacts(user && claims, useUserProfile().profile);

  return (
    <StatusPage
      icon={IconSearch}
      title={t('Хуудас олдсонгүй.')}
      body={t('Энэ холбоос буруу эсвэл хуучирсан байна.')}
      action={t('Нүүр хуудас руу буцах')}
      onAction={() => go('/', { replace: true })}
      onLogOut={kind === 'staff' ? logOut : undefined}
    />
  );
}

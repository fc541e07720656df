import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconSearch } from '@/design-system/icons';

import { StatusPage } from './status-page';

/** The page of an unknown path. */
export function NotFoundScreen() {
  const t = useT();
  const { go } = useNav();

  return (
    <StatusPage
      icon={IconSearch}
      title={t('Хуудас олдсонгүй.')}
      body={t('Энэ холбоос буруу эсвэл хуучирсан байна.')}
      action={t('Нүүр хуудас руу буцах')}
      onAction={() => go('/', { replace: true })}
    />
  );
}

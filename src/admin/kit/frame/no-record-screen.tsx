import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, IconAlertTriangle, LoaderScreen, NoteBlock } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { AdminBtn } from '../controls/admin-btn';
import { readFailure } from '../lists/read-state';
import { AdminScreen } from './admin-screen';

interface NoRecordScreenProps {
  /** The id in the route, if it has one. */
  id: string | undefined;
  read: ReadStatus;
  title: string;
  noneChosen: string;
  notFound: string;
  listPath: string;
}

/** The page of one record while it has none to show: not chosen, loading, unreadable or missing. */
export function NoRecordScreen({
  id,
  read,
  title,
  noneChosen,
  notFound,
  listPath,
}: NoRecordScreenProps) {
  const t = useT();
  const { go } = useNav();

  if (!id) {
    return (
      <AdminScreen title={title}>
        <NoteBlock tone="amber" icon={IconAlertTriangle}>
          {noneChosen}
        </NoteBlock>
        <AdminBtn tone="ghost" onPress={() => go(listPath)}>
          {t('Жагсаалт руу буцах')}
        </AdminBtn>
      </AdminScreen>
    );
  }
  if (read.loading) {
    return (
      <AdminScreen title={t('Ачаалж байна…')}>
        <LoaderScreen color={TOKENS.coral} />
      </AdminScreen>
    );
  }
  const failure = readFailure(read, t);
  return (
    <AdminScreen title={failure ? title : t('Олдсонгүй')}>
      <ErrorNote>{failure ?? notFound}</ErrorNote>
    </AdminScreen>
  );
}

import { AdminBtn, AdminScreen, readFailure } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, IconAlertTriangle, LoaderScreen, NoteBlock } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { DisputeReview } from './dispute-review';
import { useDispute } from './queries';

/** The review of one dispute, or why there is none to review. */
export function DisputeDetail({ id }: { id: string | undefined }) {
  const t = useT();
  const { dispute, ...read } = useDispute(id);

  if (!id) return <NoDisputeChosen />;
  if (dispute) return <DisputeReview dispute={dispute} read={read} />;
  if (read.loading) {
    return (
      <AdminScreen title={t('Ачаалж байна…')}>
        <LoaderScreen color={TOKENS.coral} />
      </AdminScreen>
    );
  }
  const failure = readFailure(read, t);
  return (
    <AdminScreen title={t(failure ? 'Маргаан' : 'Олдсонгүй')}>
      <ErrorNote>{failure ?? t('Маргаан олдсонгүй.')}</ErrorNote>
    </AdminScreen>
  );
}

function NoDisputeChosen() {
  const t = useT();
  const { go } = useNav();

  return (
    <AdminScreen title={t('Маргаан')}>
      <NoteBlock tone="amber" icon={IconAlertTriangle}>
        {t('Маргаан сонгогдоогүй байна.')}
      </NoteBlock>
      <AdminBtn tone="ghost" onPress={() => go('/admin/disputes')}>
        {t('Жагсаалт руу буцах')}
      </AdminBtn>
    </AdminScreen>
  );
}

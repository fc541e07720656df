import { InboxScreen, usePageError, useRowAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import type { FeedbackStatus } from '@/domain/feedback/records';

import { adminSetFeedbackStatus } from './calls';
import { FeedbackCard } from './feedback-card';
import { FEEDBACK_CHIPS, feedbackSearchTexts } from './feedback-rules';
import { useAdminFeedback } from './queries';
import type { FeedbackReport } from './records';

const idOf = ({ feedbackId }: FeedbackReport) => feedbackId;

/** The inbox of the problems and ideas that members send from the app. */
export function FeedbackAdmin() {
  const t = useT();
  const list = useAdminFeedback();
  const page = usePageError();
  const move = useRowAction({
    list,
    idOf,
    nameOf: ({ name }) => name,
    act: ({ feedbackId }, status: FeedbackStatus) => adminSetFeedbackStatus({ feedbackId, status }),
    failed: 'Төлөв солиход алдаа гарлаа.',
    page,
    quiet: true,
  });

  return (
    <InboxScreen
      title={t('Санал хүсэлт')}
      subtitle={t('Аппаас ирсэн алдаа, санал, гомдол')}
      list={list}
      statuses={FEEDBACK_CHIPS}
      searchPlaceholder={t('Нэр, утас, бичвэрээр хайх…')}
      searchTexts={feedbackSearchTexts}
      error={page.message}
      keyOf={idOf}
      renderRow={(report) => (
        <FeedbackCard report={report} busy={move.isBusy(report)} onMove={move.run} />
      )}
      empty={t('Одоогоор хүсэлт ирээгүй байна.')}
      noMatch={t('Энэ шүүлтэд тохирох хүсэлт алга.')}
    />
  );
}

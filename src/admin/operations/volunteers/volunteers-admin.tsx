import { InboxScreen, usePageError, useRowAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { VolunteerCard } from './volunteer-card';
import { adminUpdateVolunteerApplication } from './calls';
import { useVolunteers } from './queries';
import type { Applicant, VolunteerDecision } from './records';
import { volunteerSearchTexts, VOLUNTEER_CHIPS } from './volunteer-rules';

const idOf = ({ applicationId }: Applicant) => applicationId;

/** The inbox of the people who have offered to volunteer. */
export function VolunteersAdmin() {
  const t = useT();
  const list = useVolunteers();
  const page = usePageError({ sticky: true });
  const decide = useRowAction({
    list,
    idOf,
    nameOf: ({ name }) => name,
    exclusive: true,
    act: ({ applicationId }, status: VolunteerDecision) =>
      adminUpdateVolunteerApplication({ applicationId, status }),
    failed: 'Алдаа гарлаа.',
    page,
    quiet: true,
  });

  return (
    <InboxScreen
      title={t('Сайн дурын хүсэлт')}
      subtitle={t('Вэб сайтын маягтаар ирсэн хүсэлтүүд')}
      list={list}
      statuses={VOLUNTEER_CHIPS}
      searchPlaceholder={t('Нэр, утас, и-мэйлээр хайх…')}
      searchTexts={volunteerSearchTexts}
      error={page.message}
      keyOf={idOf}
      renderRow={(applicant) => <VolunteerCard applicant={applicant} onDecide={decide.run} />}
      empty={t('Одоогоор хүсэлт ирээгүй байна.')}
      noMatch={t('Энэ шүүлтэд тохирох хүсэлт алга.')}
    />
  );
}

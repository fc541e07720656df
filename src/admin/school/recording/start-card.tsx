import { AdminBtn, AdminInput } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { PUPIL_ACCENT } from '@/design-system/theme';
import { useSchools } from '@/domain/school/queries';
import { PlaceFields, SchoolSelect } from '@/widgets/school/start-fields';

import { HeldGate } from '../held-rows';
import { GuidedCard } from '../section';
import type { StartForm } from './use-start-form';

export function StartCard({ form }: { form: StartForm }) {
  const t = useT();
  const { values, set, bind, start } = form;
  const { schools, ...read } = useSchools({ keepOnError: true });

  return (
    <GuidedCard
      title={t('Ажлаа эхлүүлэх')}
      text={t(
        'Аль сургууль дээр ажиллахаа сонгоно. Үүний дараа бүртгэх тушаалт бүр тэр сургуульд бүртгэгдэнэ.',
      )}
    >
      <PlaceFields fields={values} onChange={set} accent={PUPIL_ACCENT.fg} input={AdminInput} />
      <HeldGate read={read} held={schools.length > 0}>
        <SchoolSelect
          schools={schools.filter(({ aimagKey }) => aimagKey === values.aimagKey)}
          value={values.schoolId}
          onChange={(schoolId) => set({ schoolId })}
          accent={PUPIL_ACCENT.fg}
        />
      </HeldGate>
      {values.schoolId ? null : (
        <AdminInput placeholder={t('Сургуулийн нэрийг бичих')} {...bind('schoolName')} />
      )}
      <AdminBtn tone="coral" disabled={start.busy} onPress={start.run}>
        {t('Ажлаа эхлүүлэх')}
      </AdminBtn>
    </GuidedCard>
  );
}

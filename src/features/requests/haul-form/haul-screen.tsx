import { useT } from '@/core/language/use-t';
import { roleAccent } from '@/design-system/theme';

import { RequestFormPage } from '../form/request-form-page';
import { HAUL_ROUTES, type RequesterRole } from '../requester-role';
import { HaulFormFields } from './haul-form-fields';
import { useHaulForm } from './use-haul-form';

/** A household or an organisation orders a waste haul and pays its fee. */
export function UserHaulScreen({ role = 'regular' }: { role?: RequesterRole }) {
  const t = useT();
  const form = useHaulForm(role);
  const accent = roleAccent(role);

  return (
    <RequestFormPage
      title={t('Хог ачуулах')}
      listPath={HAUL_ROUTES[role].list}
      sendLabel={t('Үргэлжлүүлэх · Төлбөр төлөх')}
      form={form}
      accent={accent}
    >
      <HaulFormFields form={form} accent={accent} />
    </RequestFormPage>
  );
}

import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { roleAccent } from '@/design-system/theme';

import { RequestFormPage } from '../form/request-form-page';
import type { RequesterRole } from '../requester-role';
import { HaulFormFields } from './haul-form-fields';
import { useHaulForm } from './use-haul-form';

/** A household or an organisation orders a waste haul and pays its fee. */
export function UserHaulScreen({ role = 'regular' }: { role?: RequesterRole }) {
  // Each paid haul is followed by a new, empty form.
  const [paidHauls, setPaidHauls] = useState(0);
  return <HaulForm key={paidHauls} role={role} onPaid={() => setPaidHauls(paidHauls + 1)} />;
}

function HaulForm({ role, onPaid }: { role: RequesterRole; onPaid: () => void }) {
  const t = useT();
  const form = useHaulForm(role, onPaid);
  const accent = roleAccent(role);

  return (
    <RequestFormPage
      title={t('Хог ачуулах')}
      sendLabel={t('Үргэлжлүүлэх · Төлбөр төлөх')}
      form={form}
      accent={accent}
    >
      <HaulFormFields form={form} accent={accent} />
    </RequestFormPage>
  );
}

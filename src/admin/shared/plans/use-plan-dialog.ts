import { useState } from 'react';

import { useAdditiveDialog } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { planLabel } from '@/domain/membership/plan-label';

import { adminSetSubscription } from './calls';
import {
  initialDate,
  PLAN_MODES,
  planMoved,
  toPlanChange,
  type PlanForm,
  type PlanMode,
} from './plan-change';
import { planWrites } from './queries';
import type { PlanHolder } from './records';

const BLANK: PlanForm = { plan: '1m', date: '', reason: '' };

function successText(t: Translate, mode: PlanMode, { plan }: PlanForm, reactivated?: boolean) {
  if (mode === 'expiry') return t('Дуусах огноог шинэчиллээ.');
  if (mode === 'cancel') return t('Багцыг хаалаа.');
  const outcome = t(reactivated ? 'багц олгож, бүртгэлийг сэргээлээ.' : 'багц олголоо.');
  return `${t(planLabel(plan))} ${outcome}`;
}

/**
 * The dialog of the three plan actions. Its rows are accounts, not plans, since a grant replaces
 * the plan's record.
 */
export function usePlanDialog(list: ReadStatus & { rows: readonly PlanHolder[] }) {
  const t = useT();
  const [mode, setMode] = useState<PlanMode>('grant');

  const dialog = useAdditiveDialog({
    list,
    idOf: ({ userUid }) => userUid,
    writes: planWrites,
    offers: ({ sub }) => PLAN_MODES[mode].fits(sub),
    blank: BLANK,
    valuesOf: ({ sub }) => ({ date: initialDate(sub) }),
    check: ({ reason }) => (reason.trim() ? null : 'Шалтгаан бичнэ үү.'),
    act: ({ userUid }, form) =>
      adminSetSubscription({ userUid, ...toPlanChange(mode, form), reason: form.reason.trim() }),
    tookEffect: (before, after) => planMoved(mode, before, after),
    done: (form, result) => successText(t, mode, form, result?.reactivated),
    failed: 'Үйлдэл амжилтгүй боллоо.',
  });

  const open = useStable((holder: PlanHolder, chosen: PlanMode) => {
    if (dialog.modal.busy) return;
    setMode(chosen);
    dialog.open(holder);
  });

  return { ...dialog, mode, open };
}

export type PlanDialogState = ReturnType<typeof usePlanDialog>;

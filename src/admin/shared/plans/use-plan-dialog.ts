import { useState } from 'react';

import { useRecordDialog, type PageError } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';
import { planLabel } from '@/domain/membership/plan-label';

import { adminSetSubscription } from './calls';
import { initialDate, PLAN_MODES, toPlanChange, type PlanForm, type PlanMode } from './plan-change';
import type { PlanHolder } from './records';

const BLANK: PlanForm = { plan: '1m', date: '', reason: '' };

/**
 * The dialog of the three plan actions. Its rows are accounts, not plans, since a grant replaces
 * the plan's record.
 */
export function usePlanDialog(list: ReadStatus & { rows: readonly PlanHolder[] }, page: PageError) {
  const t = useT();
  const toast = useToast();
  const [mode, setMode] = useState<PlanMode>('grant');

  function successText({ plan }: PlanForm, reactivated?: boolean) {
    if (mode === 'expiry') return t('Дуусах огноог шинэчиллээ.');
    if (mode === 'cancel') return t('Багцыг хаалаа.');
    const outcome = t(reactivated ? 'багц олгож, бүртгэлийг сэргээлээ.' : 'багц олголоо.');
    return `${t(planLabel(plan))} ${outcome}`;
  }

  const dialog = useRecordDialog({
    list,
    idOf: ({ userUid }) => userUid,
    nameOf: ({ userName }) => userName,
    offers: ({ sub }) => PLAN_MODES[mode].fits(sub),
    blank: BLANK,
    valuesOf: ({ sub }) => ({ date: initialDate(sub) }),
    check: ({ reason }) => (reason.trim() ? null : 'Шалтгаан бичнэ үү.'),
    async act({ userUid }, form) {
      const change = toPlanChange(mode, form);
      const result = await adminSetSubscription({ userUid, ...change, reason: form.reason.trim() });
      toast.success(successText(form, result?.reactivated));
    },
    failed: 'Үйлдэл амжилтгүй боллоо.',
    page,
  });

  const open = useStable((holder: PlanHolder, chosen: PlanMode) => {
    setMode(chosen);
    void dialog.open(holder);
  });

  return { ...dialog, mode, open };
}

export type PlanDialogState = ReturnType<typeof usePlanDialog>;

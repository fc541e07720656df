import { useState } from 'react';

import { useRecordDialog, type PageError } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';
import { planLabel } from '@/domain/membership/plan-label';

import { adminSetSubscription } from './calls';
import { initialDate, PLAN_MODES, toPlanChange, type PlanForm, type PlanMode } from './plan-change';
import { fetchPlan } from './queries';
import type { PlanHolder } from './records';

const BLANK: PlanForm = { plan: '1m', date: '', reason: '' };

/** What a change is decided on: an account whose plan has been renewed or closed is another row. */
const idOf = ({ userUid, sub }: PlanHolder) =>
  JSON.stringify([userUid, sub?.status, sub?.expiresAt]);

/** The dialog of the three plan actions. It closes when the plan is changed elsewhere. */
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
    idOf,
    nameOf: ({ userName }) => userName,
    offers: ({ sub }) => PLAN_MODES[mode].fits(sub),
    blank: BLANK,
    valuesOf: ({ sub }) => ({ date: initialDate(sub) }),
    check: ({ reason }) => (reason.trim() ? null : 'Шалтгаан бичнэ үү.'),
    async act(holder, form) {
      const { userUid } = holder;
      const change = toPlanChange(mode, form);
      if (idOf({ ...holder, sub: await fetchPlan(userUid) }) !== idOf(holder)) {
        throw new Error('Багц энэ хооронд өөрчлөгдсөн байна. Дахин шалгана уу.');
      }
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

import { useEffect, useRef, useState } from 'react';

import { useRecordDialog } from '@/admin/kit';
import { isUnanswered } from '@/core/backend/failure';
import type { ReadStatus } from '@/core/backend/live';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';
import { planLabel } from '@/domain/membership/plan-label';

import { adminSetSubscription, type PlanChange } from './calls';
import {
  initialDate,
  PLAN_MODES,
  planMoved,
  toPlanChange,
  type PlanForm,
  type PlanMode,
} from './plan-change';
import type { PlanHolder } from './records';

const BLANK: PlanForm = { plan: '1m', date: '', reason: '' };

function successText(t: Translate, change: PlanChange, reactivated?: boolean): string {
  if (change.action === 'setExpiry') return t('Дуусах огноог шинэчиллээ.');
  if (change.action === 'cancel') return t('Багцыг хаалаа.');
  const outcome = t(reactivated ? 'багц олгож, бүртгэлийг сэргээлээ.' : 'багц олголоо.');
  return `${t(planLabel(change.plan))} ${outcome}`;
}

/**
 * The dialog of the three plan actions. A screen holds it by account, since a grant replaces the
 * plan's own row. Grants add up, so a call whose answer was lost must not be offered again: it
 * counts as a success as soon as the live plan shows its effect.
 */
export function usePlanDialog(list: ReadStatus & { rows: readonly PlanHolder[] }) {
  const t = useT();
  const toast = useToast();
  const [mode, setMode] = useState<PlanMode>('grant');
  const unanswered = useRef<{ before: PlanHolder; change: PlanChange }>(null);

  const tookEffect = useStable((before: PlanHolder) =>
    planMoved(
      before,
      list.rows.find(({ userUid }) => userUid === before.userUid),
    ),
  );

  async function send(holder: PlanHolder, form: PlanForm) {
    const change = toPlanChange(mode, form);
    const request = { userUid: holder.userUid, ...change, reason: form.reason.trim() };
    const result = await adminSetSubscription(request).catch((failure: unknown) => {
      if (!isUnanswered(failure)) throw failure;
      if (tookEffect(holder)) return null;
      unanswered.current = { before: holder, change };
      throw failure;
    });
    toast.success(successText(t, change, result?.reactivated));
  }

  const dialog = useRecordDialog({
    list,
    idOf: ({ userUid }) => userUid,
    offers: ({ sub }) => PLAN_MODES[mode].fits(sub),
    blank: BLANK,
    valuesOf: ({ sub }) => ({ date: initialDate(sub) }),
    check: ({ reason }) => (reason.trim() ? null : 'Шалтгаан бичнэ үү.'),
    act: send,
    failed: t('Үйлдэл амжилтгүй боллоо.'),
  });

  // On a bad connection the effect may arrive long after the failure.
  useEffect(() => {
    const { open, busy, onClose } = dialog.modal;
    if (!open) unanswered.current = null;
    const call = unanswered.current;
    if (!call || busy || !tookEffect(call.before)) return;
    unanswered.current = null;
    onClose();
    toast.success(successText(t, call.change));
  });

  const open = useStable((holder: PlanHolder, chosen: PlanMode) => {
    if (dialog.modal.busy) return;
    setMode(chosen);
    dialog.open(holder);
  });

  return { ...dialog, mode, open };
}

export type PlanDialogState = ReturnType<typeof usePlanDialog>;

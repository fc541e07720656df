import { useEffect, useRef } from 'react';

import { isUnanswered } from '@/core/backend/failure';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { findRow } from '../actions/live-rows';
import { useRecordDialog, type RecordDialogOptions } from './use-record-dialog';

interface AdditiveOptions<Row, Values, Result> extends Omit<
  RecordDialogOptions<Row, Values>,
  'act' | 'done'
> {
  act: (row: Row, values: Values) => Promise<Result>;
  /** The success toast. There is no result when the response was lost. */
  done: (values: Values, result?: Result) => string;
  /** Whether the live record, compared with the one at the press, shows the call's effect. */
  tookEffect: (before: Row, after: Row, values: Values) => boolean;
}

/**
 * A `useRecordDialog` for a call that is not idempotent, such as a wallet adjustment. When its
 * response is lost, it counts as a success as soon as the live record shows its effect.
 */
export function useAdditiveDialog<Row, Values extends object, Result>({
  act,
  done,
  tookEffect,
  ...options
}: AdditiveOptions<Row, Values, Result>) {
  const toast = useToast();
  const { list, idOf, page } = options;
  const liveRow = useStable((row: Row) => findRow(options, idOf(row)));
  const lost = useRef<{ isCarriedOut: () => boolean; success: string }>(null);

  async function send(before: Row, values: Values) {
    function isCarriedOut() {
      const after = liveRow(before);
      return after !== undefined && tookEffect(before, after, values);
    }

    lost.current = null;
    const result = await act(before, values).catch((failure: unknown) => {
      if (!isUnanswered(failure)) throw failure;
      if (isCarriedOut()) return undefined;
      lost.current = { isCarriedOut, success: done(values) };
      throw failure;
    });
    toast.success(done(values, result));
  }

  const dialog = useRecordDialog({ ...options, act: send });

  // The effect may arrive long after the failure, even once staff have given up offline.
  useEffect(() => {
    const { open, busy, onClose } = dialog.modal;
    const call = lost.current;
    if (!call || busy) return;

    if (call.isCarriedOut()) {
      lost.current = null;
      onClose();
      page?.clear();
      toast.success(call.success);
    } else if (!open && list.confirmed) {
      lost.current = null;
    }
  });

  return dialog;
}

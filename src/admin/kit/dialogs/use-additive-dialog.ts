import { useEffect } from 'react';

import { isUnanswered } from '@/core/backend/failure';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { findRow } from '../actions/live-rows';
import { recordWrites } from '../editor/record-writes';
import { useRecordDialog, type RecordDialogOptions } from './use-record-dialog';

/** Any later, a change to the record is more likely somebody else's than the lost call's. */
const WATCHED_MS = 10 * 60_000;

interface LostCall<State> {
  shownBy: (state: State) => boolean;
  success: string;
  watchedUntil: number;
}

/**
 * One kind of additive call: those running and those whose response was lost, by record id. Made at
 * module level, this outlives the page. `fetchState` reads the fields that the call changes.
 */
export function additiveWrites<State>(fetchState: (id: string) => Promise<State | null>) {
  return { ...recordWrites(fetchState), lost: new Map<string, LostCall<State>>() };
}

interface AdditiveOptions<State, Row, Values, Result> extends Omit<
  RecordDialogOptions<Row, Values>,
  'act' | 'done'
> {
  writes: ReturnType<typeof additiveWrites<State>>;
  act: (row: Row, values: Values) => Promise<Result>;
  /** The success toast. There is no result when the response was lost. */
  done: (values: Values, result?: Result) => string;
  /** Whether the record, compared with the one at the press, shows the call's effect. */
  tookEffect: (before: State, after: State, values: Values) => boolean;
}

/**
 * A `useRecordDialog` for a call that is not idempotent, such as a wallet adjustment. When its
 * response is lost, it counts as a success as soon as the record shows its effect.
 */
export function useAdditiveDialog<State, Row extends State, Values extends object, Result>({
  act,
  done,
  tookEffect,
  ...options
}: AdditiveOptions<State, Row, Values, Result>) {
  const toast = useToast();
  const { idOf, page, writes } = options;
  const liveRow = useStable((id: string) => findRow(options, id));

  async function send(before: Row, values: Values) {
    const id = idOf(before);
    const shownBy = (after?: State | null) => !!after && tookEffect(before, after, values);

    writes.lost.delete(id);
    const result = await act(before, values).catch(async (failure: unknown) => {
      if (!isUnanswered(failure)) throw failure;
      // A page that has closed has no live record to go by.
      if (shownBy(liveRow(id)) || (await writes.fetchStored(id).then(shownBy, () => false)))
        return undefined;
      writes.lost.set(id, {
        shownBy,
        success: done(values),
        watchedUntil: Date.now() + WATCHED_MS,
      });
      throw failure;
    });
    toast.success(done(values, result));
  }

  const dialog = useRecordDialog({ ...options, act: send });

  // The effect may arrive long after the failure, even once staff have left and come back.
  useEffect(() => {
    if (dialog.modal.busy) return;

    for (const [id, { shownBy, success, watchedUntil }] of writes.lost) {
      const isOpen = dialog.row !== undefined && idOf(dialog.row) === id;
      const row = findRow(options, id);

      if (!isOpen && Date.now() > watchedUntil) {
        writes.lost.delete(id);
      } else if (row && shownBy(row)) {
        writes.lost.delete(id);
        if (isOpen) dialog.modal.onClose();
        page?.clear();
        toast.success(success);
      }
    }
  });

  return dialog;
}

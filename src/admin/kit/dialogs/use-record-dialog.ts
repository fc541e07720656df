import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { findRow, type LiveRows } from '../actions/live-rows';
import { UNCONFIRMED, type OutcomeOptions } from '../actions/use-outcome';
import { useStaffAction } from '../actions/use-staff-action';
import type { RecordWrites } from '../editor/record-writes';

export interface RecordDialogOptions<Row, Values> extends LiveRows<Row>, OutcomeOptions {
  /** Whether the record still offers this action. By default it does while it is in the list. */
  offers?: (row: Row) => boolean;
  /** The initial values of the dialog's fields. */
  blank: Values;
  /** The initial values that are taken from the record. */
  valuesOf?: (row: Row) => Partial<Values>;
  /** Why the fields cannot be sent, or null. It raises no toast. */
  check?: (values: Values, row: Row) => string | null | undefined;
  act: (row: Row, values: Values) => Promise<unknown>;
  /** Keeps the dialog shut while its record is being saved, also from a page since closed. */
  writes?: RecordWrites<unknown>;
}

/**
 * A dialog that acts on one live record; spread `modal` on a `ConfirmModal`. It shows its own
 * failure, acts only on confirmed data, and closes when the record no longer offers the action.
 */
export function useRecordDialog<Row, Values extends object>(
  options: RecordDialogOptions<Row, Values>,
) {
  const t = useT();
  const toast = useToast();
  const { list, idOf, offers = () => true, blank, valuesOf, check, act, page, writes } = options;
  const fields = useFields(blank);
  const [chosen, setChosen] = useState<Row>();

  const live = chosen && findRow(options, idOf(chosen));
  // Falls back to the record as it was chosen while a running call takes it off the list.
  const row = live ?? chosen;

  function write(target: Row) {
    const id = idOf(target);
    const call = () => act(target, fields.values);
    return writes ? writes.save(id, () => writes.inTurn(id, call)) : call();
  }

  const confirm = useStaffAction(write, {
    ...options,
    check: () => (list.confirmed ? row && check?.(fields.values, row) : UNCONFIRMED),
    onDone: () => setChosen(undefined),
  });

  if (chosen && !confirm.busy && list.confirmed && !(live && offers(live))) setChosen(undefined);

  const open = useStable((target: Row) => {
    if (confirm.busy) return;
    if (writes?.saves().has(idOf(target))) return toast.info(t('Хадгалж байна…'));
    // Values copied from a cached record would be saved over the real ones.
    const current = list.confirmed && !writes?.isStale(idOf(target));
    if (valuesOf && !current) return toast.error(t(UNCONFIRMED));
    setChosen(target);
    fields.set({ ...blank, ...valuesOf?.(target) });
    confirm.setError(null);
    page?.clear();
  });

  const modal = {
    open: row !== undefined,
    busy: confirm.busy,
    error: confirm.error,
    onClose: () => setChosen(undefined),
    onConfirm: () => void (row && confirm.run(row)),
  };

  return { ...fields, row, open, modal };
}

export type RecordDialog<Row, Values extends object = object> = ReturnType<
  typeof useRecordDialog<Row, Values>
>;

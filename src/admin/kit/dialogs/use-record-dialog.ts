import { useEffect, useState } from 'react';

import { NO_CONNECTION } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import {
  fetchExisting,
  findRow,
  useOpening,
  type FetchRow,
  type LiveRows,
} from '../actions/live-rows';
import type { OutcomeOptions } from '../actions/use-outcome';
import { useStaffAction } from '../actions/use-staff-action';

export interface RecordDialogOptions<Row, Values> extends LiveRows<Row>, OutcomeOptions {
  /** Whether the record still offers this action. By default it does while it is in the list. */
  offers?: (row: Row) => boolean;
  /** The initial values of the dialog's fields. */
  blank: Values;
  /** The initial values that are taken from the record. */
  valuesOf?: (row: Row) => Partial<Values>;
  /**
   * Reads the record for them, and again for `act`, which then gets it with what has been changed in the
   * dialog. Left out, both go by the list.
   */
  fetch?: FetchRow<Row>;
  /** Why the fields cannot be sent, or null. It raises no toast. */
  check?: (values: Values, row: Row) => string | null | undefined;
  act: (row: Row, values: Values) => Promise<unknown>;
}

/**
 * A dialog that acts on one live record; spread `modal` on a `ConfirmModal`. It shows its own
 * failure, acts only on confirmed data, and closes when no answer came or, saying so, when the record
 * no longer offers the action.
 */
export function useRecordDialog<Row, Values extends object>({
  offers = () => true,
  blank,
  valuesOf,
  fetch,
  check,
  act,
  ...options
}: RecordDialogOptions<Row, Values>) {
  const t = useT();
  const toast = useToast();
  const { list, idOf, nameOf, page } = options;
  const formOf = (record?: Row): Values => ({ ...blank, ...(record && valuesOf?.(record)) });
  // They follow no live record, so that nothing changes under the user's eyes.
  const { over, restart, ...fields } = useEdits<Row | undefined, Values>(undefined, formOf);
  const [chosen, setChosen] = useState<Row>();
  const close = () => setChosen(undefined);
  const fetchOpening = useOpening();

  const live = chosen && findRow(options, idOf(chosen));
  // Falls back to the record as it was chosen while a running call takes it off the list.
  const row = live ?? chosen;

  async function send(target: Row) {
    const latest = fetch && (await fetchExisting(fetch, idOf(target)));
    return latest ? act(latest, over(latest)) : act(target, fields.values);
  }

  const confirm = useStaffAction(send, {
    ...options,
    name: row && nameOf?.(row),
    check: () => (list.confirmed ? row && check?.(fields.values, row) : NO_CONNECTION),
    onDone: close,
    onNoAnswer: close,
  });

  const overtaken = chosen && !confirm.busy && list.confirmed && !(live && offers(live));
  const giveWay = useStable(() => {
    close();
    toast.info(t('Энэ хооронд өөрчлөгдсөн байна. Дахин шалгана уу.'));
  });
  useEffect(() => {
    if (overtaken) giveWay();
  }, [overtaken, giveWay]);

  const open = useStable(async (target: Row) => {
    const current = fetch ? await fetchOpening(fetch, idOf(target)) : target;
    if (!current) return;
    restart(formOf(current));
    confirm.setError(null);
    page?.clear();
    setChosen(target);
  });

  const modal = {
    open: row !== undefined,
    busy: confirm.busy,
    error: confirm.error,
    onClose: close,
    onConfirm: () => void (row && confirm.run(row)),
  };

  return { ...fields, row, open, modal };
}

export type RecordDialog<Row, Values extends object = object> = ReturnType<
  typeof useRecordDialog<Row, Values>
>;

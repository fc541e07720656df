import { useRowAction } from '../actions/use-row-action';
import { useRecordDialog } from '../dialogs/use-record-dialog';
import type { Editor } from './use-editor';

interface RowCall<Row> {
  act: (row: Row) => Promise<unknown>;
  /** The success toast. */
  done?: string;
  /** In place of the usual text for a failure without a message. */
  failed?: string;
}

/** The on-off pill of an editor's rows. `act` sends the flag inverted; an open form follows. */
export function useRowSwitch<Row, Values extends object>(
  { list, idOf, page, writes, flagOf, switching, switchFailed }: Editor<Row, Values>,
  { act, done, failed }: RowCall<Row>,
) {
  return useRowAction({
    list,
    idOf,
    page,
    done,
    failed: failed ?? 'Шинэчлэхэд алдаа гарлаа.',
    async act(row) {
      switching(row);
      try {
        // The switch may have been made meanwhile, from a page since closed.
        await writes.change(idOf(row), async (live) => flagOf(live) === flagOf(row) && act(live));
      } catch (failure) {
        switchFailed(row);
        throw failure;
      }
    },
  });
}

/** Deleting one of an editor's records, for a `DeleteDialog`. It closes that record's form. */
export function useRemoval<Row, Values extends object>(
  { list, idOf, page, writes, deleted }: Editor<Row, Values>,
  { act, done, failed, offers }: RowCall<Row> & { offers?: (row: Row) => boolean },
) {
  return useRecordDialog({
    list,
    idOf,
    offers,
    page,
    done,
    failed: failed ?? 'Устгахад алдаа гарлаа.',
    blank: {},
    act: (row) => writes.inTurn(idOf(row), () => act(row).then(() => deleted(row))),
  });
}

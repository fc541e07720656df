import { useRef, useState } from 'react';

import { failureMessage, NO_CONNECTION, Unrepeatable } from '@/core/backend/failure';
import { newDocumentId } from '@/core/backend/new-document-id';
import { changesOver, followed, unchanged, type Edits } from '@/core/edits';
import { useT } from '@/core/language/use-t';
import { holdScreen } from '@/core/screen-hold';
import { edited, fieldsOf, type Change } from '@/core/use-fields';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import {
  fetchExisting,
  findRow,
  useOpening,
  type FetchRow,
  type LiveRows,
} from '../actions/live-rows';
import { useOutcome, usePageError, type PageError } from '../actions/use-outcome';
import { useRowAction } from '../actions/use-row-action';
import { useRecordDialog } from '../dialogs/use-record-dialog';
import { useUpload, type Upload } from '../uploads/use-upload';

/** What an upload knows of its form. */
export interface FormContext {
  id: string;
  /** Shows its progress in the form, whose "cancel" gives it up. */
  upload: Upload;
}

/**
 * The call that stores a form. Of a stored record, `values` are those that the server has by then with
 * what has been changed in the form, and `live` is that record itself.
 */
type SaveCall<Row, Values> = (values: Values, live?: Row) => Promise<unknown>;

interface RowCall {
  /** The success toast. */
  done?: string;
  /** In place of the usual text for a failure without a message. */
  failed?: string;
}

interface EditorOptions<Row, Values> extends LiveRows<Row> {
  /** Reads a record from the server, as a form, a save and a switch start from it. */
  fetch: FetchRow<Row>;
  blank: Values;
  /** The form of a stored record. */
  valuesOf: (row: Row) => Values;
  /** Why the form cannot be saved, or null. */
  check: (values: Values) => string | null | undefined;
  /** Uploads what has been picked in the form, and returns the call that stores it. */
  save: (
    typed: Values,
    context: FormContext,
  ) => SaveCall<Row, Values> | Promise<SaveCall<Row, Values>>;
  /** The success toast. Leave it out to choose one inside the call. */
  saved?: string;
  /** The same for a new record. */
  added?: string;
  /** In place of the usual texts for a save or an upload that fails without a message. */
  failed?: { save?: string; upload?: string };
  /** A failed save shows in the form alone. */
  quiet?: boolean;
  /** What is wrong with the form also shows as a toast. */
  loud?: boolean;
  /** The page's note, where two editors share one. */
  page?: PageError;
  /** A row's on-off pill. `act` is given the record as the server has it. */
  switching?: RowCall & {
    isOn: (row: Row) => boolean;
    act: (live: Row, on: boolean) => Promise<unknown>;
  };
  /** Deleting a row, for a `DeleteDialog`. */
  removal?: RowCall & {
    offers?: (row: Row) => boolean;
    act: (row: Row) => Promise<unknown>;
  };
}

/** One opening of the form, until it closes. */
interface OpenForm<Values> {
  /** Differs for every opening, also of the same record. */
  key: number;
  /** The record's id. A new form generates it, so that a retry cannot publish twice. */
  id: string;
  isNew: boolean;
  edits: Edits<Values>;
  error: string | null;
  /** How many errors it has shown, repeats included, for a page that scrolls to each. */
  failures: number;
  running: 'save' | 'upload' | null;
}

/**
 * The form above a list of records, and what the list's rows do at once. The form is its record with
 * some fields changed: it opens with the record as the server has it, a save starts from that again,
 * and it closes when the record is deleted.
 */
export function useEditor<Row, Values extends object>(options: EditorOptions<Row, Values>) {
  const t = useT();
  const { list, idOf, nameOf, blank, valuesOf, check, save } = options;
  const { saved, added = saved, failed, quiet, loud, switching, removal } = options;
  const toast = useToast();
  const ownPage = usePageError({ sticky: true });
  const page = options.page ?? ownPage;
  const fetchOpening = useOpening();
  /** Fails if the record has been deleted, which a write would bring back. */
  const fetch = (id: string) => fetchExisting(options.fetch, id);
  const [form, setForm] = useState<OpenForm<Values> | null>(null);
  const openings = useRef(0);
  const { percent, withUpload, giveUp } = useUpload();

  const stored = form ? findRow(options, form.id) : undefined;

  /** Changes the opening that this render shows, however late. One that returns null closes it. */
  function update(change: (form: OpenForm<Values>) => Partial<OpenForm<Values>> | null) {
    setForm((current) => {
      if (!current || current.key !== form?.key) return current;
      const patch = change(current);
      return patch && { ...current, ...patch, failures: current.failures + (patch.error ? 1 : 0) };
    });
  }

  if (form && stored) {
    const edits = followed(form.edits, stored, valuesOf);
    // A new form has a record too, once a save whose response was lost has gone through.
    if (form.isNew || edits !== form.edits) update(() => ({ isNew: false, edits }));
  }
  if (form && !form.isNew && !stored && list.confirmed) update(() => null);

  /** Changes nothing during a save, or it would be lost with the form. */
  const set = (change: Change<Values>) =>
    update(({ running, edits }) => (running === 'save' ? {} : { edits: edited(edits, change) }));

  /** An upload keeps its form, which shows its progress and can give it up. */
  function open(opening: Pick<OpenForm<Values>, 'id' | 'isNew' | 'edits'>) {
    if (form?.running) return toast.info(t('Түр хүлээнэ үү…'));
    const key = ++openings.current;
    setForm({ ...opening, key, error: null, failures: 0, running: null });
  }

  const openNew = (values: Partial<Values> = {}) =>
    open({ id: newDocumentId(), isNew: true, edits: edited(unchanged(undefined, blank), values) });

  const edit = useStable(async (row: Row) => {
    const id = idOf(row);
    const live = await fetchOpening(options.fetch, id);
    if (live) open({ id, isNew: false, edits: unchanged(row, valuesOf(live)) });
  });

  /** Closes the form. While it uploads, only gives that up, and keeps what was typed. */
  function cancel() {
    if (form?.running) giveUp();
    else update(() => null);
  }

  const { fail } = useOutcome({ quiet });

  type Work = (context: FormContext) => Promise<unknown>;

  /** Resolves to whether the work succeeded. */
  async function run(running: 'save' | 'upload', failedText: string, work: Work) {
    if (!form || form.running) return false;
    update(() => ({ running, error: null }));
    try {
      const finished = await withUpload((upload) => work({ id: form.id, upload }));
      update(() => (running === 'save' && finished ? null : { running: null }));
      return finished;
    } catch (failure) {
      const error = t(failureMessage(failure, failedText));
      fail(error, failure);
      update(() => ({ running: null, error }));
      // Saved again, it might be there twice. The list tells whether it is.
      if (failure instanceof Unrepeatable) {
        page.show(error);
        update(() => null);
      }
      return false;
    }
  }

  async function submit() {
    if (!form) return;
    const { id, isNew, edits } = form;
    const objection = isNew || list.confirmed ? check(edits.values) : NO_CONNECTION;
    if (objection) {
      const error = t(objection);
      if (loud) toast.error(error);
      return update(() => ({ error }));
    }

    async function store(context: FormContext) {
      const call = await save(edits.values, context);
      await holdScreen(async () => {
        if (isNew) return call(edits.values);
        // By now the record may hold what others have changed since the form opened.
        const live = await fetch(id);
        return call(changesOver(valuesOf(live), edits), live);
      });
    }
    const done = isNew ? added : saved;
    const succeeded = await run('save', failed?.save ?? 'Хадгалахад алдаа гарлаа.', store);
    if (succeeded && done) toast.success(done);
  }

  const rows = { list, idOf, nameOf, page };

  return {
    ...fieldsOf(form ? form.edits.values : blank, set),
    list,
    idOf,
    page,
    form,
    /** How much of the form's upload is done; null without one. */
    percent,
    stored,
    fetch,
    openNew,
    /** The "+" of the app bar: closes the form of a new record, or else opens an empty one. */
    toggleNew: () => (form?.isNew && !form.running ? cancel() : openNew()),
    /** Stable, for memoised rows. */
    edit,
    cancel,
    submit,
    /** Uploads while the form stays open, as for a gallery. The form cannot be saved meanwhile. */
    runUpload: (work: Work, failedText = failed?.upload ?? 'Зураг хуулахад алдаа гарлаа.') =>
      run('upload', failedText, work),

    switching: useRowAction({
      ...rows,
      done: switching?.done,
      failed: switching?.failed ?? 'Шинэчлэхэд алдаа гарлаа.',
      async act(row: Row) {
        if (!switching) return;
        const on = !switching.isOn(row);
        const live = await fetch(idOf(row));
        // The list may not show yet that it has been switched elsewhere.
        if (switching.isOn(live) !== on) await switching.act(live, on);
      },
    }),

    removal: useRecordDialog({
      ...rows,
      offers: removal?.offers,
      done: removal?.done,
      failed: removal?.failed ?? 'Устгахад алдаа гарлаа.',
      blank: {},
      async act(row: Row) {
        await removal?.act(row);
        setForm((open) => (open?.id === idOf(row) ? null : open));
      },
    }),
  };
}

export type Editor<Row, Values extends object> = ReturnType<typeof useEditor<Row, Values>>;

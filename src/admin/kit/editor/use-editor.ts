import { useRef } from 'react';

import { newDocumentId } from '@/core/backend/new-document-id';
import { useT } from '@/core/language/use-t';
import { changed, fieldsOf, type Change } from '@/core/use-fields';
import { useStable } from '@/core/use-stable';
import { useToast } from '@/design-system';

import { findRow, type LiveRows } from '../actions/live-rows';
import { useAddition } from '../actions/use-addition';
import {
  outcomeReporter,
  UNCONFIRMED,
  usePageError,
  type OutcomeOptions,
  type PageError,
} from '../actions/use-outcome';
import { uploader, type Upload } from '../uploads/use-upload';
import { signedInUid, type RecordWrites } from './record-writes';
import { useOpenForm } from './use-open-form';

type Write<Row, Values> = (values: Values, live?: Row) => Promise<unknown>;

/** What a save or an upload knows of its form. */
export interface FormContext<Row, Values> {
  id: string;
  /** The live record, once there is one. */
  stored: Row | undefined;
  /** The values that the form opened with, by which to tell an untouched field. */
  opened: Values;
  /** Shows its progress in the form. */
  upload: Upload;
  /**
   * Makes a save's call, after its uploads and in turn with the record's other writes. `call` is
   * given the record as it is by then, and values that follow a switch made since. Fails if the
   * record has been deleted, which the call would bring back.
   */
  write: (call: Write<Row, Values>) => Promise<unknown>;
}

interface EditorOptions<Row, Values> extends LiveRows<Row> {
  writes: RecordWrites<Row>;
  blank: Values;
  /** The form of a stored record. */
  valuesOf: (row: Row) => Values;
  /** The field that a row's switch also changes. The open form follows the stored value. */
  flag?: keyof Values;
  /** Why the form cannot be saved, or null. */
  check: (values: Values) => string | null | undefined;
  save: (values: Values, context: FormContext<Row, Values>) => Promise<unknown>;
  /** The success toast. Leave it out to choose one inside `save`. */
  saved?: string;
  /** In place of the usual texts for a save or an upload that fails without a message. */
  failed?: { save?: string; upload?: string };
  /** A failed save shows in the form alone, and by toast only if that form has gone. */
  quiet?: boolean;
  /** The page's note, where two editors share one. */
  page?: PageError;
  /**
   * For new records whose id the server chooses, which a retry would add twice. One is saved at a
   * time, and a lost response counts as a success once a new row `matches`. `done` is its toast.
   */
  addition?: { matches: (row: Row, values: Values) => boolean; done: string };
}

/**
 * The form above a list of records. Whatever a save, an upload or a pick brings back reaches only
 * the opening that started it, and a form whose record is deleted closes.
 */
export function useEditor<Row, Values extends object>(options: EditorOptions<Row, Values>) {
  const t = useT();
  const toast = useToast();
  const { list, idOf, writes, blank, valuesOf, flag, check } = options;
  const { save, saved, failed, quiet, addition } = options;
  const ownPage = usePageError({ sticky: true });
  const { form, open, isOpen, update, updateOf } = useOpenForm<Values>();
  const saving = { failed: failed?.save ?? 'Хадгалахад алдаа гарлаа.', quiet };
  const uploading = { failed: failed?.upload ?? 'Зураг хуулахад алдаа гарлаа.' };
  // State changes a frame late, which a quick double press would slip through.
  const runningKeys = useRef(new Set<number>());
  const add = useAddition(options);

  const stored = form ? findRow(options, form.id) : undefined;
  const flagOf = (row: Row) => flag && valuesOf(row)[flag];
  const withFlag = (values: Values, on: unknown) => (flag ? { ...values, [flag]: on } : values);

  // A new form has a record too, once a save whose response was lost has gone through.
  const wasStored = form && (!form.isNew || form.storedFlag !== undefined);
  if (wasStored && !stored && list.confirmed) update(() => null);
  if (form && stored && flagOf(stored) !== form.storedFlag) {
    const storedFlag = flagOf(stored);
    update(({ values }) => ({ storedFlag, values: withFlag(values, storedFlag) }));
  }

  const set = (change: Change<Values>) =>
    update(({ values }) => ({ values: changed(values, change) }));
  const setError = (error: string | null) => update(() => ({ error: error && t(error) }));

  const cancel = () => update(({ running }) => (running === 'save' ? {} : null));

  type Work = (context: FormContext<Row, Values>) => Promise<unknown>;

  async function run(running: 'save' | 'upload', outcome: OutcomeOptions, work: Work) {
    if (!form || runningKeys.current.has(form.key)) return;
    runningKeys.current.add(form.key);
    update(() => ({ running, error: null }));
    const { id, opened, values } = form;
    const author = signedInUid();

    function write(call: Write<Row, Values>) {
      if (!stored) return writes.inTurn(id, () => call(values), author);
      const follow = (live: Row) =>
        flagOf(live) === flagOf(stored) ? values : withFlag(values, flagOf(live));
      return writes.change(id, (live) => call(follow(live), live), author);
    }

    function start(onPercent?: (percent: number) => void) {
      const upload = uploader((percent) => {
        update(() => ({ percent }));
        onPercent?.(percent);
      });
      return work({ id, stored, opened, upload, write });
    }

    const { attempt } = outcomeReporter(outcome, t, toast, isOpen);
    const error = await attempt(() => (running === 'save' ? writes.save(id, start) : start()));

    runningKeys.current.delete(form.key);
    update(() => (running === 'save' && !error ? null : { error, running: null, percent: null }));
  }

  function submit() {
    if (!form || form.running) return;
    const { isNew, values } = form;
    const objection = isNew || list.confirmed ? check(values) : UNCONFIRMED;
    if (objection) return setError(objection);

    if (isNew && addition) {
      void run('save', saving, (context) =>
        add({
          call: () => save(values, context),
          matches: (row) => addition.matches(row, values),
          onAdded() {
            cancel();
            toast.success(addition.done);
          },
        }),
      );
    } else {
      void run('save', { ...saving, done: saved }, (context) => save(values, context));
    }
  }

  function openNew(values?: Partial<Values>) {
    const adding = [...writes.saves().keys()].some((id) => !findRow(options, id));
    if (addition && adding) return toast.info(t('Хадгалж байна…'));
    open({
      id: newDocumentId(),
      isNew: true,
      values: { ...blank, ...values },
      storedFlag: undefined,
    });
  }

  const edit = useStable((row: Row) => {
    if (!list.confirmed || writes.isStale(idOf(row))) return toast.error(t(UNCONFIRMED));
    // A form filled now would lack what is being saved, and its own save would erase that.
    if (writes.saves().has(idOf(row))) return toast.info(t('Хадгалж байна…'));
    open({ id: idOf(row), isNew: false, values: valuesOf(row), storedFlag: flagOf(row) });
  });

  return {
    ...fieldsOf(form?.values ?? blank, set),
    list,
    idOf,
    page: options.page ?? ownPage,
    form,
    stored,
    writes,
    flagOf,
    openNew,
    /** The "+" of the app bar: closes the form of a new record, or else opens an empty one. */
    toggleNew: () => (form?.isNew ? update(() => null) : openNew()),
    /** Stable, for memoised rows. */
    edit,
    cancel,
    submit,
    setError,
    /** Uploads while the form stays open, as for a gallery. The form cannot be saved meanwhile. */
    runUpload: (work: Work, outcome: OutcomeOptions = uploading) =>
      void run('upload', outcome, work),
    /** A row's switch has been pressed. A save made before its response must not undo it. */
    switching: (row: Row) =>
      updateOf(idOf(row), ({ values }) => ({ values: withFlag(values, !flagOf(row)) })),
    switchFailed: (row: Row) =>
      updateOf(idOf(row), ({ values, storedFlag }) => ({ values: withFlag(values, storedFlag) })),
    deleted: (row: Row) => updateOf(idOf(row), () => null),
  };
}

export type Editor<Row, Values extends object> = ReturnType<typeof useEditor<Row, Values>>;

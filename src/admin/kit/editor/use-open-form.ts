import { useLayoutEffect, useRef, useState } from 'react';

/** One opening of an editor's form: its state from being opened until it closes. */
export interface OpenForm<Values> {
  /** Differs for every opening, also of the same record. */
  key: number;
  /**
   * The record's id. A new form keeps the one it generated, so that a retry cannot publish twice.
   */
  id: string;
  isNew: boolean;
  /** The values that the form opened with. */
  opened: Values;
  values: Values;
  /** The stored flag as the form last saw it. */
  storedFlag: unknown;
  error: string | null;
  /** How many errors it has shown, repeats included, for a page that scrolls to each. */
  failures: number;
  running: 'save' | 'upload' | null;
  percent: number | null;
}

type Opening<Values> = Pick<OpenForm<Values>, 'id' | 'isNew' | 'values' | 'storedFlag'>;
type Update<Values> = (form: OpenForm<Values>) => Partial<OpenForm<Values>> | null;

/** The form that is open, if any. */
export function useOpenForm<Values>() {
  const [form, setForm] = useState<OpenForm<Values> | null>(null);
  const openings = useRef(0);

  const shownKey = useRef<number>(undefined);
  useLayoutEffect(() => {
    shownKey.current = form?.key;
    return () => (shownKey.current = undefined);
  }, [form?.key]);

  function open(opening: Opening<Values>) {
    const key = ++openings.current;
    const idle = { error: null, failures: 0, running: null, percent: null };
    setForm({ ...opening, ...idle, key, opened: opening.values });
  }

  /** Changes the open form if it passes the test; an update that returns null closes it. */
  function updateIf(test: (form: OpenForm<Values>) => boolean, change: Update<Values>) {
    setForm((current) => {
      if (!current || !test(current)) return current;
      const patch = change(current);
      return patch && { ...current, ...patch, failures: current.failures + (patch.error ? 1 : 0) };
    });
  }

  return {
    form,
    open,
    /** Whether the opening that this render shows is still on the screen. */
    isOpen: () => shownKey.current === form?.key,
    /** Reaches only the opening that this render shows, however late it is called. */
    update: (change: Update<Values>) => updateIf(({ key }) => key === form?.key, change),
    /** Reaches whichever opening shows that record. */
    updateOf: (id: string, change: Update<Values>) => updateIf((open) => open.id === id, change),
  };
}

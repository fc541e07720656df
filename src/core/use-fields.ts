import { useState } from 'react';

import { followed, unchanged, type Edits, type Merge } from './edits';

/** Some of a form's values, or a function of the current ones that returns some. */
export type Change<Values> = Partial<Values> | ((current: Values) => Partial<Values>);

type TextName<Values> = {
  [Name in keyof Values]: string extends Values[Name] ? Name : never;
}[keyof Values];

export const edited = <Values extends object>(edits: Edits<Values>, change: Change<Values>) => ({
  ...edits,
  values: { ...edits.values, ...(typeof change === 'function' ? change(edits.values) : change) },
});

/** A form's values, with `bind(name)` to tie an input to one of its texts. */
export function fieldsOf<Values extends object>(
  values: Values,
  set: (change: Change<Values>) => void,
) {
  const bind = (name: TextName<Values>, clean = (text: string) => text) => ({
    value: String(values[name]),
    onChangeText: (text: string) => set((current) => ({ ...current, [name]: clean(text) })),
  });

  return { values, set, bind };
}

export type Fields<Values extends object> = ReturnType<typeof fieldsOf<Values>>;

/** The fields of a live record, some of them edited. The others follow the record. */
export function useEdits<Row, Values extends object>(
  live: Row,
  valuesOf: (row: Row) => Values,
  merge?: Merge<Values>,
) {
  const [last, setEdits] = useState(() => unchanged(live, valuesOf(live)));
  const edits = followed(last, live, valuesOf, merge);
  if (edits !== last) setEdits(edits);

  return {
    ...fieldsOf(edits.values, (change) => setEdits((current) => edited(current, change))),
    /**
     * What a save sends: the record as the server has it by then, with what has been changed here. A
     * copy that still lags behind the last save takes nothing back.
     */
    over: (latest: Row, values = edits.values) =>
      followed({ ...edits, values }, latest, valuesOf, merge).values,
    /** Shows what a save has stored, or another record, as unchanged until the live one moves. */
    restart: (values: Values) => setEdits(unchanged(live, values)),
  };
}

/** The fields of a form that is about no record. */
export const useFields = <Values extends object>(initial: Values): Fields<Values> =>
  useEdits(undefined, () => initial);

import { useState } from 'react';

/** Some of a form's values, or a function of the current ones that returns some. */
export type Change<Values> = Partial<Values> | ((current: Values) => Partial<Values>);

type TextName<Values> = {
  [Name in keyof Values]: string extends Values[Name] ? Name : never;
}[keyof Values];

export function changed<Values extends object>(current: Values, change: Change<Values>): Values {
  return { ...current, ...(typeof change === 'function' ? change(current) : change) };
}

/** The fields that differ. */
export function differences<Values extends object>(from: Values, to: Values): Partial<Values> {
  const entries = Object.entries(to).filter(([name, value]) => value !== Reflect.get(from, name));
  return Object.fromEntries(entries) as Partial<Values>;
}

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

/** `fieldsOf` values that the component keeps itself. */
export function useFields<Values extends object>(initial: Values): Fields<Values> {
  const [values, setValues] = useState(initial);
  return fieldsOf(values, (change) => setValues((current) => changed(current, change)));
}

/**
 * The fields of a live record with some of them edited. The others follow the record, so that saving
 * them back undoes nobody's change. An edit ends when the record has its value.
 */
export function useEdits<Values extends object>(record: Values) {
  const [edits, setEdits] = useState<Partial<Values>>({});
  const values = { ...record, ...edits };
  const pending = differences(record, values);
  if (Object.keys(pending).length < Object.keys(edits).length) setEdits(pending);

  const set = (change: Change<Values>) =>
    setEdits((last) => differences(record, changed({ ...record, ...last }, change)));
  return { ...fieldsOf(values, set), edits, setEdits };
}

import { useState } from 'react';

/** Some of a form's values, or a function of the current ones that returns some. */
export type Change<Values> = Partial<Values> | ((current: Values) => Partial<Values>);

type TextName<Values> = {
  [Name in keyof Values]: string extends Values[Name] ? Name : never;
}[keyof Values];

export function changed<Values extends object>(current: Values, change: Change<Values>): Values {
  return { ...current, ...(typeof change === 'function' ? change(current) : change) };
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

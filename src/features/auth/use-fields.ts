import { useState } from 'react';

/** A form's values, with `bind(name)` to tie an input to one of its texts. */
export function useFields<Name extends string>(initial: Record<Name, string>) {
  const [values, setValues] = useState(initial);

  const bind = (name: Name, clean = (text: string) => text) => ({
    value: values[name],
    onChangeText: (text: string) => setValues((current) => ({ ...current, [name]: clean(text) })),
  });

  return { values, bind };
}

import { useState } from 'react';

import { useAction, type ActionOptions } from '@/core/use-action';

import type { ChildMatch } from './calls';
import { findChildren } from './find-children';

/**
 * The search for a pupil by code, login name or name. A failure keeps the earlier results. It holds the
 * screen, so that no pupil is picked for a text that has been changed since.
 */
export function usePupilSearch(options: Pick<ActionOptions<ChildMatch[]>, 'onDone' | 'onError'>) {
  const [text, setText] = useState('');
  const [results, setResults] = useState<ChildMatch[]>();
  const { run, busy, error } = useAction(
    async (query: string) => {
      const pupils = await findChildren({ query });
      setResults(pupils);
      return pupils;
    },
    'Хайхад алдаа гарлаа.',
    { ...options, hold: true },
  );

  return {
    text,
    setText,
    results: results ?? [],
    foundNobody: results?.length === 0,
    busy,
    error,
    search() {
      const query = text.trim();
      if (query) void run(query);
    },
  };
}

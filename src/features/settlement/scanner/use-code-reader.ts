import { useState } from 'react';

import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';

import { readCode } from './read-code';
import type { ScanScope } from './scan-scopes';

export type CodeReader = ReturnType<typeof useCodeReader>;

/** Handles one text at a time, from the camera or the keyboard, and opens what it leads to. */
export function useCodeReader(scope: ScanScope) {
  const { go } = useNav();
  const [replaced, setReplaced] = useState(false);

  const { run, busy, error, setError } = useAction(
    async (text: string) => {
      const reading = await readCode(scope, text);
      if ('hint' in reading) throw new Error(reading.hint);
      setReplaced(reading.replace);
      go(reading.path, { replace: reading.replace });
    },
    'QR код уншихад алдаа гарлаа.',
    { hold: true },
  );

  return { handleToken: run, busy: busy || replaced, error, clearError: () => setError(null) };
}

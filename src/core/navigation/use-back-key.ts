import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { onBackKey } from '@/core/device/back-key';
import { useStable } from '@/core/use-stable';

/** While `stepBack` is given, the system's back key runs it in place of leaving the page. */
export function useBackKey(stepBack: (() => void) | undefined) {
  const taken = useIsFocused() && stepBack !== undefined;
  const take = useStable(() => {
    stepBack?.();
    return true;
  });

  useEffect(() => (taken ? onBackKey(take) : undefined), [taken, take]);
}

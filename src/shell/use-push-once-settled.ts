import { useState } from 'react';

import { roleGroupOf } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { usePushRegistration } from '@/core/push/use-push-registration';
import { useChromeRole } from '@/design-system/theme';

/**
 * Starts push for an account once the root gate has placed it. Opened any sooner, the message that
 * launched the app would be covered by the gate's own redirect.
 */
export function usePushOnceSettled(uid: string | undefined, settled: boolean) {
  const { go } = useNav();
  const [placedUid, setPlacedUid] = useState<string>();
  if (settled && placedUid !== uid) setPlacedUid(uid);

  usePushRegistration({
    uid: placedUid === uid ? uid : undefined,
    group: roleGroupOf(useChromeRole()),
    go,
  });
}

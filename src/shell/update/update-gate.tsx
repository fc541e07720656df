import { useEffect, useState } from 'react';

import { onForeground } from '@/core/device/foreground';
import { applyUpdate, downloadUpdate } from '@/core/device/updates';
import { useAction } from '@/core/use-action';

import { UpdatePrompt } from './update-prompt';

/** Looks for an over-the-air update now and at every return to the foreground. */
function useAppUpdate() {
  const [otaReady, setOtaReady] = useState(false);

  useEffect(() => {
    async function check() {
      if (await downloadUpdate()) setOtaReady(true);
    }
    void check();
    return onForeground(() => void check());
  }, []);

  return { otaReady, applyOta: applyUpdate };
}

/** Offers a downloaded update once; put off, it is not offered again in this run. */
export function UpdateGate() {
  const { otaReady, applyOta } = useAppUpdate();
  const restart = useAction(applyOta);
  const [dismissed, setDismissed] = useState(false);

  if (!otaReady || dismissed) return null;
  return (
    <UpdatePrompt
      busy={restart.busy}
      onRestart={() => void restart.run()}
      onLater={() => setDismissed(true)}
    />
  );
}

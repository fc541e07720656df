import { useEffect, useState } from 'react';

import { r2DownloadUrl } from './object-storage';

/** The download link of an object: null without a key, while it is fetched and after a failure. */
export function useR2Url(key: string | null | undefined): string | null {
  const [answer, setAnswer] = useState<{ key: typeof key; url?: string }>({ key });
  // Forgotten at once: were the key to come back, its old link might have run out.
  if (answer.key !== key) setAnswer({ key });

  useEffect(() => {
    if (!key) return;
    let wanted = true;
    r2DownloadUrl(key).then(
      (url) => wanted && setAnswer({ key, url }),
      () => {},
    );
    return () => {
      wanted = false;
    };
  }, [key]);

  return (answer.key === key && answer.url) || null;
}

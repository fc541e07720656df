import { useEffect, useRef, useState } from 'react';

import { field, record } from '@/core/backend/fields';
import { fetchDoc } from '@/core/backend/read-once';
import type { Transaction } from '@/domain/wallet/records';

import type { OwnerNames } from './ledger-rules';

const ownerRecord = record('uid', {
  uid: field.text(),
  displayName: field.text(),
  centerName: field.text(),
});

async function fetchName(uid: string): Promise<[uid: string, name: string]> {
  const owner = await fetchDoc(ownerRecord, ['users', uid]).catch(() => null);
  return [uid, owner?.displayName || owner?.centerName || ''];
}

/** The names behind these entries' wallets. Each is read once; one that cannot be read is empty. */
export function useOwnerNames(entries: readonly Transaction[]): OwnerNames {
  const [names, setNames] = useState<OwnerNames>(new Map());
  const requested = useRef(new Set<string>());

  useEffect(() => {
    const uids = [...new Set(entries.map(({ walletUid }) => walletUid))].filter(
      (uid) => uid && !requested.current.has(uid),
    );
    if (uids.length === 0) return;
    for (const uid of uids) requested.current.add(uid);
    void Promise.all(uids.map(fetchName)).then((found) =>
      setNames((known) => new Map([...known, ...found])),
    );
  }, [entries]);

  return names;
}

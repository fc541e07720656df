import { onAuthStateChanged } from 'firebase/auth';
import { doc, onSnapshot } from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { auth, db } from '@/core/backend/firebase';
import { groupDigits } from '@/core/format/numbers';

/** The least that any app on this stack must do: restore the session and show the wallet's points. */
export default function FloorScreen() {
  const [uid, setUid] = useState<string>();
  const [points, setPoints] = useState<number>();

  useEffect(() => onAuthStateChanged(auth, (user) => setUid(user?.uid)), []);
  useEffect(() => {
    if (!uid) return;
    return onSnapshot(doc(db, 'wallets', uid), (wallet) => setPoints(wallet.get('pointsBalance')));
  }, [uid]);

  return <Text>Floor: {points === undefined ? '…' : groupDigits(points)}</Text>;
}

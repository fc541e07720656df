import { collection, doc } from 'firebase/firestore';

import { db } from './firebase';

/** A fresh document id, made on the device. Nothing is written, and it suits any collection. */
export const newDocumentId = () => doc(collection(db, 'ids')).id;

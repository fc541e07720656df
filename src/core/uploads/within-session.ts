import { auth } from '@/core/backend/firebase';

/**
 * Fails an upload that outlasts its session: what it belongs to would be saved in the name of
 * whoever has signed in since.
 */
export async function withinSession<Result>(upload: () => Promise<Result>): Promise<Result> {
  const uid = auth.currentUser?.uid;
  const result = await upload();
  if (auth.currentUser?.uid !== uid) throw new Error('The session ended during the upload.');
  return result;
}

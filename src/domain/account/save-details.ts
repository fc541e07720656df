import { NoAnswer } from '@/core/backend/failure';

import { updateUserProfile, type ProfileUpdates } from './profile-calls';

/** Saves changes that need no code. Every refusal reads the same, but a lost answer is not one. */
export async function saveDetails(updates: ProfileUpdates): Promise<void> {
  await updateUserProfile({ updates }).catch((failure: unknown) => {
    if (failure instanceof NoAnswer) throw failure;
    throw new Error('Хадгалахад алдаа гарлаа. Дахин оролдоно уу.', { cause: failure });
  });
}

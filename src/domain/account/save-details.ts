import { NoAnswer } from '@/core/backend/failure';

import { updateUserProfile, type ProfileUpdates } from './profile-calls';

/** Changes the account. An answer that holds no result counts as a refusal. */
export async function updateProfile(updates: ProfileUpdates): Promise<void> {
  if (!(await updateUserProfile({ updates }))) throw new Error('Хадгалахад алдаа гарлаа.');
}

/** Saves changes that need no code. Every refusal reads the same, but a lost answer is not one. */
export async function saveDetails(updates: ProfileUpdates): Promise<void> {
  await updateProfile(updates).catch((failure: unknown) => {
    if (failure instanceof NoAnswer) throw failure;
    throw new Error('Хадгалахад алдаа гарлаа. Дахин оролдоно уу.', { cause: failure });
  });
}

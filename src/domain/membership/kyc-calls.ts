import { serverFunction } from '@/core/backend/server-function';

export interface KycSubmission {
  phone: string;
  registrationNumber?: string;
  profession?: string;
  /** Repeats a profession that was typed rather than chosen. */
  professionOther?: string;
}

/** Marks the account's verification as submitted; the account stays pending until staff decide. */
export const submitKyc = serverFunction<KycSubmission>('submitKyc');

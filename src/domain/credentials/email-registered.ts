import { checkEmailRegistered } from './calls';

/** Whether an account has this address; null when the server could not say. */
export async function isEmailRegistered(email: string): Promise<boolean | null> {
  try {
    return (await checkEmailRegistered({ email })).registered === true;
  } catch {
    return null;
  }
}

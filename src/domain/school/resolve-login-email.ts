import * as calls from './account-calls';

/** The address with which a failed sign-in may be tried once more. A failure here means none. */
export async function resolveLoginEmail(address: string): Promise<string | null> {
  try {
    const { email } = await calls.resolveLoginEmail({ email: address.trim().toLowerCase() });
    return email || null;
  } catch {
    return null;
  }
}

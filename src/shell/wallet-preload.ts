import { useWalletRecord } from '@/domain/wallet/queries';

/**
 * Follows the wallet from the moment that the account is known. It then arrives with the profile,
 * and the home's first render has its points, instead of a round trip later.
 */
export function WalletPreload() {
  useWalletRecord();
  return null;
}

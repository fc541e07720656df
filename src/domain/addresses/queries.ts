import { isAnswered } from '@/core/backend/live';
import { useUserProfile } from '@/core/identity/use-auth';

/** The signed-in account's saved addresses. Only once `loaded` does null mean that none is saved. */
export function useMyAddress() {
  const { profile: account, ...status } = useUserProfile();
  const profile = account?.profile;
  return {
    address: profile?.address ?? null,
    personalAddress: profile?.personalAddress ?? null,
    addressChangedAtMs: profile?.addressChangedAt?.getTime() ?? null,
    addressId: profile?.addressId || 'primary',
    loaded: isAnswered(status),
    ...status,
  };
}

/** The id of the saved address, which forms send with a new order. */
export function useMyAddressId(): string {
  return useMyAddress().addressId;
}

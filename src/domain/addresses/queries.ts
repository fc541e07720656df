import { useUserProfile } from '@/core/identity/use-auth';

/** The signed-in account's saved addresses. A failed read counts as loaded, with none saved. */
export function useMyAddress() {
  const { profile: account, loading } = useUserProfile();
  const profile = account?.profile;
  return {
    address: profile?.address ?? null,
    personalAddress: profile?.personalAddress ?? null,
    addressChangedAtMs: profile?.addressChangedAt?.getTime() ?? null,
    addressId: profile?.addressId || 'primary',
    loaded: !loading,
  };
}

/** The id of the saved address, which forms send with a new order. */
export function useMyAddressId(): string {
  return useMyAddress().addressId;
}

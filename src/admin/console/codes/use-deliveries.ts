import { useState } from 'react';

import { useFetched } from '@/core/backend/use-fetched';

import { adminListOtpDeliveries } from './calls';
import { readDeliveries } from './records';

const LIMIT = 150;

async function fetchDeliveries(address: string | undefined) {
  const response = await adminListOtpDeliveries({ limit: LIMIT, email: address });
  return { rows: readDeliveries(response), address };
}

/** The newest deliveries, or one address's. A failed load leaves the last good one in place. */
export function useDeliveries() {
  const [request, setRequest] = useState<{ turn: number; address?: string }>({ turn: 0 });
  const { data, loading, error } = useFetched(String(request.turn), () =>
    fetchDeliveries(request.address),
  );

  const [loaded, setLoaded] = useState(data);
  if (data && data !== loaded) setLoaded(data);

  return {
    /** Undefined until a load has succeeded. */
    rows: loaded?.rows,
    lookupAddress: loaded?.address,
    loading,
    error,
    reload: (address?: string) => setRequest(({ turn }) => ({ turn: turn + 1, address })),
  };
}

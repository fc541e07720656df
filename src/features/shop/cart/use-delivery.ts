import { useState } from 'react';

import { useMyAddress } from '@/domain/addresses/queries';
import { useLandingStats } from '@/domain/platform/queries';
import type { Fulfillment } from '@/domain/shop/records';

import { defaultDeliveryAddress, withDetailAppended, type DeliveryPlace } from './default-address';

/** Pickup or delivery, with the address and the fee in force. */
export function useDelivery() {
  const { stats } = useLandingStats();
  const saved = useMyAddress();
  const [chosen, setFulfillment] = useState<Fulfillment>('pickup');
  const [pickedAddr, setDeliveryAddr] = useState<DeliveryPlace>();
  // Staff may switch delivery off after it was chosen.
  const fulfillment = stats.shopDeliveryEnabled ? chosen : 'pickup';
  const place = pickedAddr ?? defaultDeliveryAddress(saved);

  return {
    deliveryEnabled: stats.shopDeliveryEnabled,
    pickupAddress: stats.shopPickupAddress,
    fulfillment,
    setFulfillment,
    place,
    effectiveAddr: place && withDetailAppended(place),
    setDeliveryAddr,
    feeMnt: fulfillment === 'delivery' ? stats.shopDeliveryFeeMnt : 0,
  };
}

export type Delivery = ReturnType<typeof useDelivery>;

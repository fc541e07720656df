import { serverFunction } from '@/core/backend/server-function';

import type { WasteCategory, WasteUnit } from './haul';
import type { OrderLocation, OrderMaterial } from './records';
import type { PickupWindow } from './windows';

export interface OrderRef {
  orderId: string;
}

/** Where and when an order of any kind is to be collected. */
export interface OrderPlacement {
  addressId: string;
  location: OrderLocation;
  /** One per chosen time of day, all on the chosen day. */
  preferredWindows: PickupWindow[];
}

export interface NewPickupOrder extends OrderPlacement {
  materials: Pick<OrderMaterial, 'materialId' | 'estimatedQty' | 'variantLabel'>[];
  /** Null offers the order to any buying point. */
  preferredCenterId: string | null;
}

export interface NewSellRequest extends OrderPlacement {
  materials: Omit<OrderMaterial, 'variantLabel'>[];
}

export interface NewHaulOrder extends OrderPlacement {
  category: WasteCategory;
  description?: string;
  amountValue: number;
  unit: WasteUnit;
}

export interface HaulCheckout extends OrderRef {
  feeMnt: number;
  /** The platform is in test mode: there is no checkout page, and the payment is simulated. */
  mock?: boolean;
  checkoutUrl?: string;
}

export const createPickupOrder = serverFunction<NewPickupOrder, OrderRef>('createPickupOrder');
export const createSellRequest = serverFunction<NewSellRequest>('createSellRequest');
export const cancelPickupOrder = serverFunction<OrderRef>('cancelPickupOrder');
export const claimOrder = serverFunction<OrderRef>('claimOrder');
/** The releasing buying point cannot take the order again. */
export const centerReleaseOrder = serverFunction<OrderRef>('centerReleaseOrder');
export const submitOrderFeedback = serverFunction<OrderRef & { score: number; comment?: string }>(
  'submitOrderFeedback',
);

/** Only creates the unpaid order: forms call `placeHaulOrder`, which also uploads and pays. */
export const createHaulOrder = serverFunction<
  NewHaulOrder & { wastePhotoUrls?: string[]; returnUrl: string },
  HaulCheckout
>('createHaulOrder');
export const devSimulateBylHaul = serverFunction<OrderRef>('devSimulateBylHaul');
export const cancelHaulOrder = serverFunction<OrderRef>('cancelHaulOrder');
export const completeHaulOrder = serverFunction<OrderRef>('completeHaulOrder');
export const requestHaulRefund = serverFunction<OrderRef & { reason?: string }>(
  'requestHaulRefund',
);

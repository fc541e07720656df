/*
 * Writes the platform's settings in one call, with prices and renewal lead time taken from the
 * domain constants so that the seed agrees with the app. The about picture is stored on the way,
 * as its address is needed.
 */
import { SUBSCRIPTION_AUTORENEW_LEAD_DAYS } from '@/domain/platform/constants';
import {
  REGULAR_SUBSCRIPTION_PLAN_PRICES_MNT,
  SUBSCRIPTION_PLAN_PRICES_MNT,
} from '@/domain/platform/plans';

import { changeSettings } from '../engine/settings';
import { picture } from './pictures';
import { PLACES } from './places';

/** A switch that is left out stands at the app's default. */
export function seedPlatform(): void {
  // Only these three fields are taken, leaving out the district parts; `formatted` serves both the
  // pickup address and the contact.
  const { formatted, lat, lng } = PLACES.seoulStreet;
  changeSettings({
    planPrices: SUBSCRIPTION_PLAN_PRICES_MNT,
    regularPlanPrices: REGULAR_SUBSCRIPTION_PLAN_PRICES_MNT,
    testPlanEnabled: false,
    subscriptionAutorenewLeadDays: SUBSCRIPTION_AUTORENEW_LEAD_DAYS,
    aboutImageUrl: picture('about'),
    shopPickupAddress: { formatted, lat, lng },
    shopDeliveryEnabled: true,
    shopDeliveryFeeMnt: 5000,
    contact: {
      phone: '77001122',
      email: 'info@velmora.test',
      address: formatted,
      hours: '09:00–18:00',
    },
  });
}

import type { Area } from '../engine/handlers';
import { addressFunctions } from './addresses';
import { buyListFunctions } from './buy-list';
import { courseFunctions } from './courses';
import { newsFunctions } from './news';
import { credentialFunctions } from './credentials';
import { feedbackFunctions } from './feedback';
import { kycFunctions, kycReviewFunctions } from './kyc';
import { profileFunctions } from './profile';
import { pushFunctions } from './push';
import { schoolFunctions } from './school/programme';
import { pupilAccountFunctions, signUpFunctions } from './sign-up';
import { uploadFunctions } from './uploads';
import { contractFunctions } from './contracts';
import { fleetFunctions } from './fleet/vehicles';
import { orderFunctions } from './orders/pickups';
import { settlementFunctions } from './settlement/handovers';
import { paymentFunctions } from './payments';
import { productReviewFunctions } from './product-reviews';
import { shopFunctions } from './shop';
import { subscriptionFunctions } from './subscriptions';
import { volunteerFunctions } from './volunteers';
import { walletFunctions } from './wallet';

/** Every server function, by name. */
export const serverFunctions: Area = {
  ...contractFunctions,
  ...fleetFunctions,
  ...orderFunctions,
  ...settlementFunctions,
  ...paymentFunctions,
  ...productReviewFunctions,
  ...shopFunctions,
  ...subscriptionFunctions,
  ...volunteerFunctions,
  ...walletFunctions,
  // One line an area.
  ...addressFunctions,
  ...buyListFunctions,
  ...courseFunctions,
  ...newsFunctions,
  ...credentialFunctions,
  ...feedbackFunctions,
  ...kycFunctions,
  ...kycReviewFunctions,
  ...profileFunctions,
  ...pushFunctions,
  ...schoolFunctions,
  ...pupilAccountFunctions,
  ...signUpFunctions,
  ...uploadFunctions,
};

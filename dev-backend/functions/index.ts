import type { Area } from '../engine/handlers';
import { addressFunctions } from './addresses';
import { buyListFunctions } from './buy-list';
import { contractFunctions } from './contracts';
import { courseFunctions } from './courses';
import { credentialFunctions } from './credentials';
import { feedbackFunctions } from './feedback';
import { fleetFunctions } from './fleet/vehicles';
import { kycFunctions } from './kyc';
import { newsFunctions } from './news';
import { orderFunctions } from './orders/pickups';
import { paymentFunctions } from './payments';
import { productReviewFunctions } from './product-reviews';
import { profileFunctions } from './profile';
import { pushFunctions } from './push';
import { schoolFunctions } from './school/programme';
import { settlementFunctions } from './settlement/settlements';
import { shopFunctions } from './shop';
import { pupilAccountFunctions, signUpFunctions } from './sign-up';
import { staffFunctions } from './staff';
import { subscriptionFunctions } from './subscriptions';
import { uploadFunctions } from './uploads';
import { volunteerFunctions } from './volunteers';
import { walletFunctions } from './wallet';

/** Every server function, by name. */
export const serverFunctions: Area = {
  ...addressFunctions,
  ...buyListFunctions,
  ...contractFunctions,
  ...courseFunctions,
  ...credentialFunctions,
  ...feedbackFunctions,
  ...fleetFunctions,
  ...kycFunctions,
  ...newsFunctions,
  ...orderFunctions,
  ...paymentFunctions,
  ...productReviewFunctions,
  ...profileFunctions,
  ...pupilAccountFunctions,
  ...pushFunctions,
  ...schoolFunctions,
  ...settlementFunctions,
  ...shopFunctions,
  ...signUpFunctions,
  ...staffFunctions,
  ...subscriptionFunctions,
  ...uploadFunctions,
  ...volunteerFunctions,
  ...walletFunctions,
};

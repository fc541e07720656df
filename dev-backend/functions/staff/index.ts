import type { Area } from '../../engine/handlers';
import { batchFunctions } from './batches';
import { bookingFunctions } from './bookings';
import { broadcastFunctions } from './broadcasts';
import { campaignFunctions } from './campaigns';
import { codeLogFunctions } from './codes';
import { contractTemplateFunctions } from './contract-templates';
import { courseEditorFunctions } from './courses';
import { deviceFunctions } from './devices';
import { disputeFunctions } from './disputes';
import { feedbackTriageFunctions } from './feedback';
import { haulRefundFunctions } from './hauls';
import { kycReviewFunctions } from './kyc';
import { materialFunctions } from './materials';
import { mediaFunctions } from './media';
import { newsEditorFunctions } from './news';
import { payoutFunctions } from './payouts';
import { productFunctions } from './products';
import { programmeFunctions } from './school';
import { settingsFunctions } from './settings';
import { shopOrderFunctions } from './shop-orders';
import { planFunctions } from './subscriptions';
import { userFunctions } from './users';
import { videoFunctions } from './videos';
import { volunteerTriageFunctions } from './volunteers';

/** The server functions of the staff console, by name. */
export const staffFunctions: Area = {
  ...batchFunctions,
  ...bookingFunctions,
  ...broadcastFunctions,
  ...campaignFunctions,
  ...codeLogFunctions,
  ...contractTemplateFunctions,
  ...courseEditorFunctions,
  ...deviceFunctions,
  ...disputeFunctions,
  ...feedbackTriageFunctions,
  ...haulRefundFunctions,
  ...kycReviewFunctions,
  ...materialFunctions,
  ...mediaFunctions,
  ...newsEditorFunctions,
  ...payoutFunctions,
  ...planFunctions,
  ...productFunctions,
  ...programmeFunctions,
  ...settingsFunctions,
  ...shopOrderFunctions,
  ...userFunctions,
  ...videoFunctions,
  ...volunteerTriageFunctions,
};

import type { Area } from '../../engine/handlers';
import { batchFunctions } from './batches';
import { broadcastFunctions } from './broadcasts';
import { campaignFunctions } from './campaigns';
import { codeLogFunctions } from './codes';
import { contractTemplateFunctions } from './contract-templates';
import { deviceFunctions } from './devices';
import { disputeFunctions } from './disputes';
import { kycReviewFunctions } from './kyc';
import { materialFunctions } from './materials';
import { mediaFunctions } from './media';
import { payoutFunctions } from './payouts';
import { settingsFunctions } from './settings';
import { planFunctions } from './subscriptions';
import { userFunctions } from './users';
import { videoFunctions } from './videos';

/** The server functions of the staff console, by name. */
export const staffFunctions: Area = {
  ...batchFunctions,
  ...broadcastFunctions,
  ...campaignFunctions,
  ...codeLogFunctions,
  ...contractTemplateFunctions,
  ...deviceFunctions,
  ...disputeFunctions,
  ...kycReviewFunctions,
  ...materialFunctions,
  ...mediaFunctions,
  ...payoutFunctions,
  ...planFunctions,
  ...settingsFunctions,
  ...userFunctions,
  ...videoFunctions,
};

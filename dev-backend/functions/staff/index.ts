import type { Area } from '../../engine/handlers';
import { batchFunctions } from './batches';
import { codeLogFunctions } from './codes';
import { disputeFunctions } from './disputes';
import { kycReviewFunctions } from './kyc';
import { mediaFunctions } from './media';
import { payoutFunctions } from './payouts';
import { settingsFunctions } from './settings';
import { videoFunctions } from './videos';

/** The server functions of the staff console, by name. */
export const staffFunctions: Area = {
  ...batchFunctions,
  ...codeLogFunctions,
  ...disputeFunctions,
  ...kycReviewFunctions,
  ...mediaFunctions,
  ...payoutFunctions,
  ...settingsFunctions,
  ...videoFunctions,
};

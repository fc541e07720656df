import type { Area } from '../../engine/handlers';
import { batchFunctions } from './batches';
import { codeLogFunctions } from './codes';
import { disputeFunctions } from './disputes';
import { kycReviewFunctions } from './kyc';
import { payoutFunctions } from './payouts';
import { settingsFunctions } from './settings';

/** The server functions of the staff console, by name. */
export const staffFunctions: Area = {
  ...batchFunctions,
  ...codeLogFunctions,
  ...disputeFunctions,
  ...kycReviewFunctions,
  ...payoutFunctions,
  ...settingsFunctions,
};

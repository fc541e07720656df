import type { Area } from '../../engine/handlers';
import { kycReviewFunctions } from './kyc';

/** The server functions of the staff console, by name. */
export const staffFunctions: Area = {
  ...kycReviewFunctions,
};

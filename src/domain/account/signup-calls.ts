import { serverFunction } from '@/core/backend/server-function';

/** A homeowners' association, or a company or other organisation. */
export type OrgType = 'soh' | 'aan';

/** Each sign-up proves its address with an e-mail code. A taken one fails with "already-exists". */
export interface SignupRequest {
  email: string;
  password: string;
  otpId: string;
  code: string;
}

export const signupAsRegular = serverFunction<SignupRequest & { displayName?: string }>(
  'signupAsRegular',
);

export const signupAsOrg = serverFunction<SignupRequest & { orgName: string; orgType: OrgType }>(
  'signupAsOrg',
);

export const signupAsCenter = serverFunction<SignupRequest & { centerName: string }>(
  'signupAsCenter',
);

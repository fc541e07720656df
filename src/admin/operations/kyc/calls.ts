import { serverFunction } from '@/core/backend/server-function';

/** Activates the account. */
export const adminApproveKyc = serverFunction<{ userUid: string }>('adminApproveKyc');

/** The applicant is told the reason, and may apply again. */
export const adminRejectKyc = serverFunction<{ userUid: string; reason: string }>('adminRejectKyc');

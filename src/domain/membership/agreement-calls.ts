import { serverFunction } from '@/core/backend/server-function';

export const signContract = serverFunction<{ acceptedTerms: true }>('signContract');

export const acceptTermsOfService = serverFunction<void>('acceptTermsOfService', 'ask');

export const getMyContractPdf = serverFunction<void, { url?: string; fileName?: string }>(
  'getMyContractPdf',
  'ask',
);

export const emailMyContract = serverFunction<void, { to?: string }>('emailMyContract');

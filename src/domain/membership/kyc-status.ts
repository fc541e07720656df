import type { KycStatus } from '@/core/identity/account';

/** The pill of an account's verification. The labels are untranslated. */
export const KYC_STATUS = {
  submitted: { label: 'Хүлээгдэж байгаа', tone: 'amber' },
  approved: { label: 'Зөвшөөрсөн', tone: 'green' },
  rejected: { label: 'Татгалзсан', tone: 'red' },
} as const satisfies Record<KycStatus, { label: string; tone: string }>;

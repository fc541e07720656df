/** The two account types that go through onboarding. */
export type BusinessRole = 'org' | 'center';

/** Onboarding treats every account but a buying point as an organisation. */
export const businessRole = (type: string | undefined): BusinessRole =>
  type === 'center' ? 'center' : 'org';

import { CENTER_AGREEMENT, ORG_AGREEMENT } from '@/dictionary/operator/agreements';
import { CONTRACT_TERMS_VERSION } from '@/domain/platform/constants';
import type { ContractTemplate } from './records';

/** The account types that work under the cooperation agreement. */
export type AgreementRole = 'org' | 'center';

export interface AgreementText {
  title: string;
  body: string;
}

export const AGREEMENT_TITLE = 'Хамтын ажиллагааны гэрээ';

const BUILT_IN_BODY = { org: ORG_AGREEMENT.mn, center: CENTER_AGREEMENT.mn };

export const agreementRole = (accountType: string | null | undefined): AgreementRole | null =>
  accountType === 'org' || accountType === 'center' ? accountType : null;

/** Whether a signed agreement version, or an accepted terms version, is the one the app requires. */
export const meetsTermsVersion = (version: number | undefined) =>
  (version ?? 0) >= CONTRACT_TERMS_VERSION;

/** The text to sign: the active template of the highest version (the first of equals), else the built-in one. */
export function agreementText(
  role: AgreementRole,
  templates: readonly Pick<ContractTemplate, 'active' | 'version' | 'title' | 'body'>[],
): AgreementText {
  const [latest] = templates.filter(({ active }) => active).sort((a, b) => b.version - a.version);
  return latest ?? { title: AGREEMENT_TITLE, body: BUILT_IN_BODY[role] };
}

import { ORG_AGREEMENT } from '@/dictionary/operator/agreements';
import { AGREEMENT_TITLE } from '@/domain/membership/agreement';

import { contractTemplates } from '../../functions/staff/contract-templates';

/** An inactive draft, so that signers still read the built-in text. */
export function seedContractTemplates(): void {
  contractTemplates.set('org-draft', {
    audience: 'org',
    version: 2,
    title: AGREEMENT_TITLE,
    body: ORG_AGREEMENT.mn,
    active: false,
  });
}

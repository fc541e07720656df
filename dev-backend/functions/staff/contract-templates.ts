/*
 * Stores the contract templates, which staff add or edit through a single call that checks the
 * fields before it writes.
 */
import type * as calls from '@/admin/content/contracts/calls';
import type { ContractTemplate } from '@/domain/membership/records';

import { collection, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { staffFunction } from './staff-function';

export const contractTemplates =
  collection<Stored<ContractTemplate, 'templateId'>>('contractTemplates');

export const contractTemplateFunctions: Handlers<typeof calls> = {
  adminUpsertContractTemplate: staffFunction(({ templateId, ...fields }) => {
    const { title, body, version } = fields;
    // A version is a whole number from 1 up, so 0 and 1.5 are both refused.
    if (!title || !body || !Number.isInteger(version) || version < 1) {
      refuse('invalid-argument', 'Гарчиг, агуулга, хувилбар шаардлагатай.');
    }
    // The id is not looked up first, so one that is not stored yet is no error here.
    if (templateId) contractTemplates.upsert(templateId, fields);
    else contractTemplates.add(fields);
  }),
};

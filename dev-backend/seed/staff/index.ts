import { seedAccountCases } from './account-cases';
import { seedAuditLog } from './audit-log';
import { seedBatches } from './batches';
import { seedCodeDeliveries } from './codes';
import { seedContractTemplates } from './contract-templates';
import { seedMessages } from './messages';
import { seedPayoutWarnings } from './payout-warnings';
import { seedExcludedMaterial } from './school';
import { seedSettingsHistory } from './settings-history';
import { seedVolunteers } from './volunteers';

/** What only the console shows. These run after the members' areas, and may build on all of them. */
export const STAFF_AREAS = [
  // The log comes first, so that later areas can add to it.
  seedAuditLog,
  seedAccountCases,
  seedBatches,
  seedPayoutWarnings,
  seedMessages,
  seedContractTemplates,
  seedSettingsHistory,
  seedVolunteers,
  seedExcludedMaterial,
  seedCodeDeliveries,
];

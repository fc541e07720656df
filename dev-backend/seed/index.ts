/*
 * Runs the seed functions one after another inside a single transact call. Their order matters:
 * seedCenters, for example, reads the rate cards from seedMaterials and updates the users from
 * seedAccounts.
 */
import { transact } from '../engine/store';
import { seedAccounts } from './accounts';
import { seedCenters } from './centers';
import { seedCourses } from './courses';
import { seedDevices } from './devices';
import { seedFeedback } from './feedback';
import { seedKyc } from './kyc';
import { seedMaterials } from './materials';
import { seedMedia } from './media';
import { seedMembership } from './membership';
import { seedNews } from './news';
import { seedNotifications } from './notifications';
import { seedOrders } from './orders';
import { seedPlatform } from './platform';
import { seedSchool } from './school';
import { seedShop } from './shop';
import { STAFF_AREAS } from './staff';
import { seedTeam } from './team';
import { seedVehicles } from './vehicles';
import { seedWallets } from './wallets';

/** In order: an area may build on what those above it have stored. */
const AREAS = [
  seedPlatform,
  seedMaterials,
  seedAccounts,
  seedCenters,
  seedMembership,
  seedKyc,
  seedWallets,
  seedVehicles,
  seedOrders,
  seedShop,
  seedFeedback,
  seedTeam,
  seedMedia,
  seedCourses,
  seedNews,
  seedDevices,
  seedSchool,
  seedNotifications,
  ...STAFF_AREAS,
];

export function seed(): void {
  // Return values are dropped, so an area has to finish its work synchronously; a promise it
  // returned would not be awaited.
  transact(() => AREAS.forEach((seedArea) => seedArea()));
}

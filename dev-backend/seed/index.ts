import { transact } from '../engine/store';
import { seedAccounts } from './accounts';
import { seedCenters } from './centers';
import { seedCourses } from './courses';
import { seedNews } from './news';
import { seedDevices } from './devices';
import { seedFeedback } from './feedback';
import { seedMaterials } from './materials';
import { seedMedia } from './media';
import { seedNotifications } from './notifications';
import { seedOrders } from './orders';
import { seedTeam } from './team';
import { seedVehicles } from './vehicles';
import { seedPlatform } from './platform';
import { seedSchool } from './school';
import { seedKyc } from './kyc';
import { seedMembership } from './membership';
import { seedWallets } from './wallets';
import { seedShop } from './shop';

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
  // One line an area.
  seedNotifications,
];

export function seed(): void {
  transact(() => AREAS.forEach((seedArea) => seedArea()));
}

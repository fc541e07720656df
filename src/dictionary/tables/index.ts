import { ADDRESSES } from './addresses';
import { AUTH } from './auth';
import { CENTER } from './center';
import { CENTER_DIRECTORY } from './center-directory';
import { COMMON } from './common';
import { COURSES } from './courses';
import { DEVICES } from './devices';
import { HOUSEHOLD } from './household';
import { MATERIALS } from './materials';
import { MEMBERSHIP } from './membership';
import { NEWS } from './news';
import { NOTIFICATIONS } from './notifications';
import { ORDERS } from './orders';
import { ORGANISATION } from './organisation';
import { PROFILE } from './profile';
import { PUBLIC } from './public';
import { REQUESTS } from './requests';
import { SCHOOL } from './school';
import { SERVER_MESSAGES } from './server-messages';
import { SETTLEMENT } from './settlement';
import { SHELL } from './shell';
import { SHOP } from './shop';
import { VIDEOS } from './videos';
import { WALLET } from './wallet';

/**
 * A table for each feature and shared topic; `../staff.ts` lists the console's. A text that two
 * features use is in `common.ts`. No key is in two tables, so their order means nothing.
 */
export const TABLES: readonly Readonly<Record<string, string>>[] = [
  ADDRESSES,
  AUTH,
  CENTER,
  CENTER_DIRECTORY,
  COMMON,
  COURSES,
  DEVICES,
  HOUSEHOLD,
  MATERIALS,
  MEMBERSHIP,
  NEWS,
  NOTIFICATIONS,
  ORDERS,
  ORGANISATION,
  PROFILE,
  PUBLIC,
  REQUESTS,
  SCHOOL,
  SERVER_MESSAGES,
  SETTLEMENT,
  SHELL,
  SHOP,
  VIDEOS,
  WALLET,
];

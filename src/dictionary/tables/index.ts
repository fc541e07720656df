import { ABOUT_AND_STAFF_LISTS } from './about-and-staff-lists';
import { ADDRESS_AND_CONTACT } from './address-and-contact';
import { BUYING_POINT_FIGURES } from './buying-point-figures';
import { BUYING_POINT_WORK } from './buying-point-work';
import { CAMPAIGNS_AND_REVIEWS } from './campaigns-and-reviews';
import { CONTRACT } from './contract';
import { COUNTED_WORDS } from './counted-words';
import { COURSES_AND_NEWS } from './courses-and-news';
import { DEVICE_PRICES } from './device-prices';
import { EMBEDDED_MAP } from './embedded-map';
import { FEEDBACK } from './feedback';
import { HELP_AND_FEED } from './help-and-feed';
import { HISTORY_COUNTERPART } from './history-counterpart';
import { HISTORY_FILTERS } from './history-filters';
import { HOUSEHOLD_HOME } from './household-home';
import { MAP_LINKS_AND_DISTRICTS } from './map-links-and-districts';
import { NOTIFICATIONS } from './notifications';
import { ONBOARDING } from './onboarding';
import { ORGANISATION_ORDERS } from './organisation-orders';
import { PASSWORDS } from './passwords';
import { POLICY_AND_LABELS } from './policy-and-labels';
import { PROFILE } from './profile';
import { REQUESTS } from './requests';
import { SCANNER } from './scanner';
import { SCHOOL_PROGRAMME } from './school-programme';
import { SHOP_AND_DIRECTORY } from './shop-and-directory';
import { SIGN_IN } from './sign-in';
import { SLIDES } from './slides';
import { STAFF_CATALOGUE } from './staff-catalogue';
import { STAFF_CONSOLE } from './staff-console';
import { STAFF_CONTENT } from './staff-content';
import { STAFF_DISPUTES_AND_COURSES } from './staff-disputes-and-courses';
import { STAFF_KYC_AND_PAYOUTS } from './staff-kyc-and-payouts';
import { STAFF_SCHOOL_AND_LOGS } from './staff-school-and-logs';
import { STAFF_SETTINGS } from './staff-settings';
import { SUBSCRIPTION } from './subscription';
import { VEHICLES_AND_SIZES } from './vehicles-and-sizes';
import { VOLUNTEER } from './volunteer';
import { WALLET_AND_ROUTES } from './wallet-and-routes';

/** No key stands in two tables, so their order means nothing. */
export const TABLES: readonly Readonly<Record<string, string>>[] = [
  ABOUT_AND_STAFF_LISTS,
  ADDRESS_AND_CONTACT,
  BUYING_POINT_FIGURES,
  BUYING_POINT_WORK,
  CAMPAIGNS_AND_REVIEWS,
  CONTRACT,
  COUNTED_WORDS,
  COURSES_AND_NEWS,
  DEVICE_PRICES,
  EMBEDDED_MAP,
  FEEDBACK,
  HELP_AND_FEED,
  HISTORY_COUNTERPART,
  HISTORY_FILTERS,
  HOUSEHOLD_HOME,
  MAP_LINKS_AND_DISTRICTS,
  NOTIFICATIONS,
  ONBOARDING,
  ORGANISATION_ORDERS,
  PASSWORDS,
  POLICY_AND_LABELS,
  PROFILE,
  REQUESTS,
  SCANNER,
  SCHOOL_PROGRAMME,
  SHOP_AND_DIRECTORY,
  SIGN_IN,
  SLIDES,
  STAFF_CATALOGUE,
  STAFF_CONSOLE,
  STAFF_CONTENT,
  STAFF_DISPUTES_AND_COURSES,
  STAFF_KYC_AND_PAYOUTS,
  STAFF_SCHOOL_AND_LOGS,
  STAFF_SETTINGS,
  SUBSCRIPTION,
  VEHICLES_AND_SIZES,
  VOLUNTEER,
  WALLET_AND_ROUTES,
];

import { collection } from './collection';
import { idOf, parentOf } from './store';
import type { Fields } from './values';

/** Who asks: the uid and the claims of an identity token. */
export type Viewer = { uid: string; type?: unknown; admin?: unknown };

interface Request {
  viewer: Viewer | undefined;
  /** The segments of the path; a query has no document id at the end. */
  path: string[];
  /** The document's fields, or those a query pins down. Absent for a document that is missing. */
  fields: Fields | undefined;
  /** The top-level fields that an update changes. */
  changed?: string[];
}

type Rule = (request: Request) => boolean;
type Operation = 'read' | 'create' | 'update' | 'delete';

const anyone: Rule = () => true;
const signedIn: Rule = ({ viewer }) => viewer !== undefined;
const staff: Rule = ({ viewer }) => viewer?.admin === true;
const pathOwner: Rule = ({ viewer, path }) => viewer !== undefined && viewer.uid === path[1];

const ofType =
  (type: string): Rule =>
  ({ viewer }) =>
    viewer?.type === type;

/** The viewer is named in one of these fields. Anyone signed in may learn that there is no record. */
const namedIn =
  (...keys: string[]): Rule =>
  ({ viewer, fields }) =>
    viewer !== undefined && (!fields || keys.some((key) => fields[key] === viewer.uid));

const ownerChanging =
  (key: string): Rule =>
  (request) =>
    pathOwner(request) && (request.changed ?? []).every((changed) => changed === key);

/** The viewer holds a confirmed booking of the course in the path. */
const enrolled: Rule = ({ viewer, path }) =>
  viewer !== undefined &&
  collection<Fields>('bookings').find({
    userUid: viewer.uid,
    courseId: path[1],
    status: 'confirmed',
  }) !== undefined;

const either =
  (...rules: Rule[]): Rule =>
  (request) =>
    rules.some((rule) => rule(request));

/** By collection, with "*" for a parent's id. Staff read all of these; nothing else is open. */
const ACCESS: Record<string, Partial<Record<Operation, Rule>>> = {
  public: { read: anyone },
  materials: { read: anyone },
  rateCards: { read: anyone },
  centers: { read: anyone },
  siteEntries: { read: anyone },
  schools: { read: anyone },

  users: { read: pathOwner, update: ownerChanging('lastActiveAt') },
  'users/*/notifications': { read: pathOwner, update: ownerChanging('readAt') },
  'users/*/vehicles': { read: pathOwner },
  'users/*/bankAccounts': {
    read: pathOwner,
    create: pathOwner,
    update: pathOwner,
    delete: pathOwner,
  },
  kycDocs: {
    read: namedIn('userUid'),
    create: (request) => namedIn('userUid')(request) && request.fields?.status === 'pending',
  },
  subscriptions: { read: namedIn('userUid') },
  contracts: { read: namedIn('userUid') },
  contractTemplates: { read: signedIn },
  feedback: { read: namedIn('uid') },

  wallets: { read: pathOwner },
  'wallets/*/transactions': { read: pathOwner },
  'wallets/*/pointsLedger': { read: pathOwner },
  payoutReports: { read: namedIn('userUid') },

  pickupOrders: { read: either(namedIn('requesterId'), ofType('center')) },
  orderFeedback: { read: signedIn },
  verifications: { read: namedIn('requesterId', 'centerId') },
  dropoffs: { read: namedIn('userId', 'centerId') },
  disputes: { read: namedIn('openerId', 'centerId') },
  ratings: { read: namedIn('raterUid', 'rateeUid') },
  centerCharges: { read: namedIn('centerId') },

  childItems: { read: signedIn },
  childHandins: { read: either(namedIn('childUid'), ofType('collector')) },
  collectionSessions: { read: ofType('collector') },

  products: { read: signedIn },
  'products/*/reviews': { read: signedIn },
  productCategories: { read: signedIn },
  productOrders: { read: namedIn('buyerUid') },

  news: { read: signedIn },
  'news/*/comments': { read: signedIn },
  courses: { read: signedIn },
  'courses/*/comments': { read: signedIn },
  'courses/*/content': { read: enrolled },
  bookings: { read: namedIn('userUid') },
  videos: { read: signedIn },
  deviceCategories: { read: signedIn },

  config: { read: staff },
  platformConfigVersions: { read: staff },
  payoutWarnings: { read: staff },
  settlementBatches: { read: staff },
  commissions: { read: staff },
  adminAuditLogs: { read: staff },
  deletedUsers: { read: staff },
  volunteerApplications: { read: staff },
  pushCampaigns: { read: staff },
};

/** The collections that only staff may read. */
export const STAFF_COLLECTIONS = Object.keys(ACCESS).filter((key) => ACCESS[key]?.read === staff);

export function allows(operation: Operation, request: Request): boolean {
  const pattern = request.path.filter((_, index) => index % 2 === 0).join('/*/');
  const rules = Object.hasOwn(ACCESS, pattern) ? ACCESS[pattern] : undefined;
  if (!rules) return false;
  return (operation === 'read' && staff(request)) || (rules[operation]?.(request) ?? false);
}

/** Only staff query across parents, and only sub-collections of the table. */
export function allowsGroupRead(viewer: Viewer | undefined, collectionId: string): boolean {
  const listed = Object.keys(ACCESS).some((key) => parentOf(key) && idOf(key) === collectionId);
  return listed && viewer?.admin === true;
}

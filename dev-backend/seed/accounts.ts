import { CONTRACT_TERMS_VERSION } from '@/domain/platform/constants';
import { settings } from '@/settings';

import { ago } from '../engine/clock';
import { config } from '../engine/config';
import { createIdentity } from '../engine/identities';
import { users, type User } from '../engine/users';
import { PLACES } from './places';

type Details = Partial<Omit<User, 'profile'>> & { profile?: Partial<User['profile']> };
type Place = (typeof PLACES)[keyof typeof PLACES];

const SIGNED = { contractSignedVersion: CONTRACT_TERMS_VERSION };
const SCHOOL = 'Нийслэлийн 1-р сургууль';

function account(uid: string, type: User['type'], displayName: string, details: Details) {
  const email = details.username
    ? `${details.username}@${settings.childEmailDomain}`
    : `${uid}@velmora.test`;
  const user: User = {
    type,
    status: 'active',
    displayName,
    email,
    pushEnabled: true,
    ...details,
    profile: { ...details.profile },
  };
  return { ...user, uid, email, displayName };
}

/** Only a business has a main address: a household's home is its personal one. */
function household(uid: string, name: string, phone: string, home: Place, more?: Details) {
  const profile = { personalAddress: home, tosAcceptedVersion: CONTRACT_TERMS_VERSION };
  return { ...account(uid, 'regular', name, { phone, profile, ...more }), phone };
}

function business(type: 'org' | 'center') {
  return (uid: string, name: string, phone: string, details: Details) => {
    const profile = {
      ...(type === 'org'
        ? { orgName: name, orgType: name.endsWith('СӨХ') ? 'soh' : 'aan' }
        : { centerName: name }),
      registrationNumber: `6${phone.slice(2)}`,
      profession: name.endsWith('СӨХ') ? 'СӨХ-ийн дарга' : 'Захирал',
      ...details.profile,
    };
    return {
      ...account(uid, type, name, { phone, kycStatus: 'approved', ...details, profile }),
      phone,
    };
  };
}

const org = business('org');
const center = business('center');

function pupil(uid: string, name: string, username: string, childCode: string) {
  const details = { username, childCode, profile: { school: SCHOOL } };
  return { ...account(uid, 'child', name, details), username, childCode };
}

/**
 * An account of every type and onboarding state, by handle. Only the `users` documents and the
 * sign-ins are made here: plans, agreements, wallets, vehicles and prices come with their areas.
 */
export const ACCOUNTS = {
  household: household('household', 'Батын Сарнай', '99112233', PLACES.sansar),
  household2: household('household2', 'Доржийн Тэмүүлэн', '88114455', PLACES.thirdDistrict),
  /** Newly joined: no plan, no history, terms not yet accepted. */
  householdNoPlan: household('household-no-plan', 'Ганболдын Номин', '95116677', PLACES.zaisan, {
    profile: { personalAddress: PLACES.zaisan },
  }),

  org: org('org', 'Нарлаг өргөө СӨХ', '99081122', {
    ...SIGNED,
    profile: { address: PLACES.seoulStreet },
  }),
  org2: org('org2', 'Хөх тэнгэр трейд ХХК', '99083344', {
    ...SIGNED,
    profile: { address: PLACES.stadium },
  }),
  /** Approved and with a plan, but the agreement is not signed. */
  orgUnsigned: org('org-unsigned', 'Туул хотхон СӨХ', '99085566', {
    profile: { address: PLACES.yarmag },
  }),
  /** Its plan has run out: suspended, but not by staff. */
  orgLapsed: org('org-lapsed', 'Алтан гадас СӨХ', '99087788', {
    ...SIGNED,
    status: 'suspended',
    profile: { address: PLACES.gandan },
  }),

  center: center('center', 'Ногоон эргэлт', '91110011', {
    ...SIGNED,
    profile: { address: PLACES.hundredHomes, acceptsWalkIns: true },
  }),
  center2: center('center2', 'Эко дахивар', '91110022', {
    ...SIGNED,
    profile: { address: PLACES.narantuul, acceptsWalkIns: true },
  }),
  /** Approved and with a plan, but without accepted materials or a vehicle. */
  centerIncomplete: center('center-incomplete', 'Шинэ нөөц', '91110033', {
    ...SIGNED,
    profile: { address: PLACES.kharkhorin },
  }),

  pendingNoAddress: org('pending-no-address', 'Өглөө СӨХ', '80010011', {
    status: 'pending',
    kycStatus: undefined,
  }),
  pendingWithAddress: center('pending-with-address', 'Цэвэр хот', '80010022', {
    status: 'pending',
    kycStatus: undefined,
    profile: { address: PLACES.amgalan },
  }),
  kycSubmitted: org('kyc-submitted', 'Сэлбэ өргөө СӨХ', '80010033', {
    status: 'pending',
    kycStatus: 'submitted',
    profile: { address: PLACES.university },
  }),
  kycRejected: center('kyc-rejected', 'Дэнж дахивар', '80010044', {
    status: 'pending',
    kycStatus: 'rejected',
    kycRejectionCount: 1,
    kycRejectionReason: 'Улсын бүртгэлийн гэрчилгээний зураг бүдэг байна.',
    profile: { address: PLACES.denjiinMyanga },
  }),

  pupil: pupil('pupil', 'Болдын Анужин', 'anujin', '24681357'),
  pupil2: pupil('pupil2', 'Эрдэнэбатын Тэнгис', 'tengis', '13572468'),
  collector: account('collector', 'collector', 'Даваагийн Мөнхзул', { phone: '94001122' }),
  admin: account('admin', 'admin', 'Гантөмөрийн Хулан', { phone: '99000001' }),
  member: account('member', 'member', 'Сандагийн Ирмүүн', { phone: '96002233' }),
  /** Suspended by staff. */
  suspended: household('suspended', 'Нацагийн Золбоо', '89003344', PLACES.railwayStation, {
    status: 'suspended',
    suspendReason: 'Жингийн мэдээллийг удаа дараа буруу мэдүүлсэн.',
  }),
};

/** A seeded account by its handle, or any other by its uid. */
export type Who = AccountHandle | { uid: string };

export const uidOf = (who: Who) => (typeof who === 'string' ? ACCOUNTS[who] : who).uid;

export type AccountHandle = keyof typeof ACCOUNTS;

export function seedAccounts(): void {
  Object.values(ACCOUNTS).forEach(({ uid, ...user }, index) => {
    const joined = ago({ days: user.status === 'pending' ? 2 : 240 - index * 7 });
    createIdentity({ uid, email: user.email, password: config.password });
    users.set(uid, {
      ...user,
      createdAt: joined,
      updatedAt: joined,
      contractSignedAt: user.contractSignedVersion ? joined : undefined,
      suspendedAt: user.suspendReason ? ago({ days: 3 }) : undefined,
    });
  });
}

/*
 * Stocks the directory with buying points that are ready to trade. Two of them are accounts that
 * already exist, while the ten in NEIGHBOURS first get a user record here. Either way openForTrade
 * turns a Trade into a profile and a buy list, publishes the point and then adds its rating.
 * Prices come from the stored rate cards and size variants, scaled by the share in each Trade, so
 * materials and accounts have to be seeded before this runs.
 */
import { fullWeek, type DayHours } from '@/domain/centers/week-hours';
import { CONTRACT_TERMS_VERSION } from '@/domain/platform/constants';

import { ago } from '../engine/clock';
import { updateProfile, users, type User } from '../engine/users';
import { centers, publishCenter } from '../functions/centers';
import { materials, rateCards } from '../functions/materials';
import { ACCOUNTS } from './accounts';
import { PLACES } from './places';

/**
 * Nothing here compares the two times, so a range that runs past midnight, such as 14:00 to 02:00,
 * goes through as given.
 */
const hours = (from: string, to: string): DayHours => ({ from, to });

/**
 * fullWeek asks for one day at a time; only 'sat' and 'sun' are singled out, and the other days
 * share the first argument. A null stands for a day without hours: OFFICE has 10:00–16:00 for
 * Saturday and null for Sunday.
 */
function week(weekdays: DayHours, sat: DayHours | null, sun: DayHours | null) {
  return fullWeek((day) => (day === 'sat' ? sat : day === 'sun' ? sun : weekdays));
}

const daily = (open: DayHours) => fullWeek(() => open);
const OFFICE = week(hours('09:00', '18:00'), hours('10:00', '16:00'), null);
const MARKET = daily(hours('09:00', '20:00'));
const WEEKDAYS = week(hours('08:30', '17:30'), null, null);

const HOUSEHOLD_WASTE = ['plastic', 'glass', 'paper', 'cardboard', 'aluminum'];
const SCRAP = ['metal', 'aluminum', 'copper', 'battery'];

interface Trade {
  buys: string[];
  /** The center's prices as a share of the platform's. */
  pays: number;
  rating?: [average: number, count: number];
  profile: User['profile'];
}

/** The buying points that have a sign-in. */
const OF_ACCOUNTS: Record<string, Trade> = {
  [ACCOUNTS.center.uid]: {
    buys: [...HOUSEHOLD_WASTE, 'metal', 'tyre', 'battery'],
    pays: 1.1,
    rating: [4.7, 38],
    profile: { weekHours: OFFICE, hoursNote: 'Өдрийн завсарлага 13:00–14:00' },
  },
  [ACCOUNTS.center2.uid]: {
    buys: ['plastic', 'film', 'paper', 'cardboard', 'metal'],
    pays: 1,
    rating: [4.3, 21],
    profile: { weekHours: MARKET },
  },
};

/** Further points that only fill the directory. The last two lie outside a search from the city. */
const NEIGHBOURS: Trade[] = [
  {
    buys: HOUSEHOLD_WASTE,
    pays: 0.9,
    rating: [4.9, 64],
    profile: {
      centerName: 'Төв дахивар',
      address: PLACES.departmentStore,
      acceptsWalkIns: true,
      weekHours: MARKET,
    },
  },
  {
    buys: ['paper', 'cardboard'],
    pays: 1.2,
    rating: [4.5, 12],
    profile: { centerName: 'Цагаан цаас', address: PLACES.gandan, weekHours: WEEKDAYS },
  },
  {
    buys: SCRAP,
    pays: 1.1,
    rating: [4.1, 27],
    profile: {
      centerName: 'Ган төмөр',
      address: PLACES.railwayStation,
      acceptsWalkIns: true,
      weekHours: daily(hours('00:00', '00:00')),
    },
  },
  {
    buys: ['glass', 'plastic'],
    pays: 1,
    profile: {
      centerName: 'Тунгалаг шил',
      address: PLACES.denjiinMyanga,
      acceptsWalkIns: true,
      openHours: 'Өдөр бүр 10:00–19:00, утсаар ярьж ирнэ үү',
    },
  },
  {
    buys: [...HOUSEHOLD_WASTE, 'film'],
    pays: 1,
    rating: [4.6, 19],
    profile: {
      centerName: 'Туул эко',
      address: PLACES.zaisan,
      acceptsWalkIns: true,
      weekHours: OFFICE,
    },
  },
  {
    buys: ['tyre', 'battery', 'metal'],
    pays: 1.2,
    rating: [3.9, 8],
    profile: {
      centerName: 'Амгалан авто дахивар',
      address: PLACES.amgalan,
      weekHours: daily(hours('14:00', '02:00')),
    },
  },
  {
    buys: ['wood', 'rubble', 'metal'],
    pays: 0.9,
    profile: { centerName: 'Яармаг барилга нөөц', address: PLACES.yarmag, weekHours: WEEKDAYS },
  },
  {
    buys: ['plastic', 'film', 'aluminum'],
    pays: 1,
    rating: [4.4, 15],
    profile: {
      centerName: 'Хороолол пластик',
      address: PLACES.thirdDistrict,
      acceptsWalkIns: true,
      weekHours: MARKET,
    },
  },
  {
    buys: SCRAP,
    pays: 0.9,
    rating: [4.2, 5],
    profile: {
      centerName: 'Налайх металл',
      address: PLACES.nalaikh,
      acceptsWalkIns: true,
      weekHours: OFFICE,
    },
  },
  {
    buys: HOUSEHOLD_WASTE,
    pays: 0.8,
    profile: {
      centerName: 'Зуунмод дахивар',
      address: {
        formatted: 'Зуунмод, Төв аймаг',
        lat: 47.7069,
        lng: 106.9528,
        aimag: 'Төв',
        soum: 'Зуунмод',
      },
      weekHours: WEEKDAYS,
    },
  },
];

function buyListEntry(materialId: string, share: number) {
  // Rounds to the nearest ten, with halves going up: cardboard at 250 and a share of 0.9 gives
  // 225, then 22.5, then 23, so 230.
  const price = (platformMnt: number) => Math.round((platformMnt * share) / 10) * 10;
  const sizes = materials.require(materialId).sizeVariants;
  const variants = sizes.map(({ label, priceMnt }) => ({
    label,
    pricePerUnitMnt: price(priceMnt),
  }));
  // The current card is the one whose effectiveTo is null, so a replaced card for the same
  // material is passed over. A material without a current card is priced 0 instead of failing, and
  // one without sizes gets undefined variants, not an empty list.
  return {
    materialId,
    pricePerUnitMnt: price(rateCards.find({ materialId, effectiveTo: null })?.pricePerUnitMnt ?? 0),
    variants: variants.length > 0 ? variants : undefined,
  };
}

/**
 * Needs a user stored under uid. The fields derived from buys come after the profile, so the
 * accepted materials and the priced list agree. The profile is filled before publishing, and the
 * rating goes straight into centers under the same uid afterwards.
 */
function openForTrade(uid: string, { buys, pays, rating, profile }: Trade) {
  const buyList = buys.map((materialId) => buyListEntry(materialId, pays));
  updateProfile(uid, { ...profile, acceptedMaterials: buys, buyList });
  publishCenter(uid);
  if (rating) centers.update(uid, { ratingAvg: rating[0], ratingCount: rating[1] });
}

export function seedCenters(): void {
  for (const [uid, trade] of Object.entries(OF_ACCOUNTS)) openForTrade(uid, trade);

  NEIGHBOURS.forEach((trade, index) => {
    const uid = `neighbour-${index + 1}`;
    // The user has to exist before openForTrade updates its profile, hence the empty one here.
    // Index 0 was created 200 days ago and index 9 119 days ago; the phone numbers step by 11, so
    // each differs.
    users.set(uid, {
      type: 'center',
      status: 'active',
      kycStatus: 'approved',
      contractSignedVersion: CONTRACT_TERMS_VERSION,
      displayName: trade.profile.centerName,
      phone: String(91220011 + index * 11),
      pushEnabled: true,
      createdAt: ago({ days: 200 - index * 9 }),
      profile: {},
    });
    openForTrade(uid, trade);
  });
}

/*
 * Seeds the items pupils can hand in and a few closed school visits. Items come first, because the
 * visits' lines refer to them by id. Each visit opens a session in the past, books its hand-ins,
 * voids those that carry a reason, and then closes the session. Materials must already exist, and
 * rate cards supply their prices.
 */
import type { NewSchool, RecordedLine } from '@/domain/school/calls';
import { MATERIAL_ITEM_PREFIX } from '@/domain/school/items';

import { ago } from '../engine/clock';
import { materials, rateCards } from '../functions/materials';
import { bookHandin, voidHandin } from '../functions/school/handins';
import { openSession, schoolNamed } from '../functions/school/sessions';
import { childItems, sessions } from '../functions/school/store';
import { ACCOUNTS } from './accounts';

const { pupil, pupil2, collector, admin } = ACCOUNTS;

/**
 * The position here becomes the item's `order`, and the custom items are numbered after these.
 */
const MATERIAL_IDS = ['plastic', 'paper', 'glass', 'aluminum'];

/**
 * `price` is the lowest and highest price; equal numbers make a fixed price.
 */
const CUSTOM_ITEMS = [
  { id: 'books', name: 'Хуучин ном', icon: '📚', price: [100, 500], note: 'Бүтэн, хуурай' },
  { id: 'headphones', name: 'Чихэвч', icon: 'Headphones', price: [500, 3000] },
  { id: 'caps', name: 'Савны таг', icon: 'Package', price: [10, 10], active: false },
];

const HOME_SCHOOL = {
  name: pupil.profile.school ?? '',
  aimagKey: 'UB',
  district: 'SBD',
  khoroo: '6',
};
const SCHOOL_84 = { name: '84-р сургууль', aimagKey: 'UB', district: 'BZD', khoroo: '14' };
const RURAL_SCHOOL = { name: 'Хүмүүн цогцолбор сургууль', aimagKey: 'TUV', district: 'Зуунмод' };

/**
 * Adds the same prefix under which seedItems stores a material, so the line finds its item.
 */
const kg = (materialId: string, qty: number) => ({
  itemId: MATERIAL_ITEM_PREFIX + materialId,
  qty,
});

type Handin = [who: { uid: string }, lines: RecordedLine[], voidReason?: string];

function seedItems() {
  // Spread first, so that an item's own value wins: `caps` stays inactive through its `active:
  // false`.
  const listed = { active: true, included: true };
  MATERIAL_IDS.forEach((materialId, order) => {
    const { name, unit, icon } = materials.require(materialId);
    // The rate card with no end date is the current one. Its price serves as both minimum and
    // maximum, or 0 when there is none.
    const price = rateCards.find({ materialId, effectiveTo: null })?.pricePerUnitMnt ?? 0;
    const item = { name, unit, icon, materialId, order, priceMinMnt: price, priceMaxMnt: price };
    childItems.set(MATERIAL_ITEM_PREFIX + materialId, { ...listed, ...item });
  });
  CUSTOM_ITEMS.forEach(({ id, price: [priceMinMnt = 0, priceMaxMnt = 0], ...item }, index) => {
    // With four materials, `caps` at index 2 gets order 6.
    const order = MATERIAL_IDS.length + index;
    childItems.set(id, { ...listed, ...item, unit: 'pcs', order, priceMinMnt, priceMaxMnt });
  });
}

/** A closed session of two hours, so many days ago. */
function visit(by: typeof collector, school: NewSchool, days: number, handins: Handin[]) {
  const { id: sessionId } = openSession(by, schoolNamed(school).id, ago({ days, hours: 2 }));
  handins.forEach(([{ uid: childUid }, lines, voidReason], index) => {
    // The session opens 120 minutes before its end and the first hand-in falls 100 minutes before
    // it, then one every 15. Up to seven fit; an eighth would land 5 minutes after the close.
    const at = ago({ days, minutes: 100 - index * 15 });
    const clientRef = `${sessionId}-${index}`;
    const { id } = bookHandin({ sessionId, childUid, lines, clientRef }, by.displayName, at);
    if (voidReason) voidHandin(id, voidReason, at);
  });
  sessions.update(sessionId, { status: 'closed', endedAt: ago({ days }) });
}

export function seedSchool(): void {
  seedItems();
  visit(collector, HOME_SCHOOL, 45, [
    [pupil, [kg('paper', 6), kg('glass', 3)]],
    [pupil2, [kg('plastic', 4)]],
  ]);
  visit(admin, RURAL_SCHOOL, 20, [[pupil2, [kg('aluminum', 2), kg('paper', 10)]]]);
  visit(collector, SCHOOL_84, 12, [
    [pupil2, [{ itemId: 'dev_tablet', qty: 1, amountMnt: 15_000 }]],
  ]);
  // The 25 kg entry is voided for a wrong weight, and the next one books 2.5 kg for the same
  // pupil.
  visit(collector, HOME_SCHOOL, 2, [
    [pupil, [kg('plastic', 25)], 'Жинг буруу бичсэн'],
    [pupil, [kg('plastic', 2.5), { itemId: 'books', qty: 4, amountMnt: 1200 }]],
    [pupil2, [kg('aluminum', 1.2)]],
    [pupil, [{ itemId: 'dev_smartphone-dead', qty: 1 }]],
  ]);
}

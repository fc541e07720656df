import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import type { Fields } from '../dev-backend/engine/values';
import { uidOf, type Who } from '../dev-backend/seed/accounts';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import { compare, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { comeToRest, timePress } from './stopwatch';

const RUNS = 5;

interface List {
  name: string;
  who: Who;
  /** The button of the home that opens it. */
  button: string;
  /** Stores this many rows in place of the seed's. */
  fill(count: number): void;
  /** A text that is on the screen only with the rows. */
  text(count: number): string;
  basis: string;
}

/** Replaces the documents of the model's collection by copies of it. */
function multiply(modelPath: string, count: number, vary: (n: number) => Fields) {
  const model = control.get(modelPath);
  const [collection = ''] = modelPath.split('/');
  control.clear(collection);
  for (let n = 1; n <= count; n += 1)
    control.put(`${collection}/row-${n}`, { ...model, ...vary(n) });
}

const LISTS: List[] = [
  {
    name: 'discovery',
    who: 'center',
    button: 'Захиалга авах',
    fill: (count) =>
      multiply(`pickupOrders/${seededOrderId('org2Open')}`, count, (n) => ({
        requesterName: `Айл ${n}.`,
        location: { latitude: 47.95 + n / 2000, longitude: 106.92 },
      })),
    text: () => 'Айл 1.',
    basis: 'the rows are read after the press',
  },
  {
    name: 'history',
    who: 'household',
    button: 'Түүх',
    fill(count) {
      multiply(`dropoffs/${seededSettlementId('walkInRated')}`, count, (n) => ({
        userId: uidOf('household'),
        createdAt: ago({ hours: n * 8 }),
      }));
      control.clear('verifications');
    },
    text: (count) => `${count} бичлэг`,
    basis: 'the rows are read after the press',
  },
  {
    name: 'the catalogue',
    who: 'household',
    button: 'Дэлгүүр',
    fill: (count) =>
      multiply('products/scale', count, (n) => ({ name: `Бараа ${n}.`, order: n, stock: 5 })),
    text: () => 'Үзэх',
    basis: 'the home’s shop section has read the rows already',
  },
];

function firstPaint(lab: Lab, list: List, count: number) {
  control.reset();
  transact(() => list.fill(count));
  return lab.withPhone(async (app) => {
    await app.signIn(list.who);
    // The shop's section, below its tile, comes with the home's longest read.
    await app.text('Дэлгүүр').nth(1).waitFor();
    await comeToRest(app);
    await slowDown(app);
    return timePress(app, list.button, list.text(count));
  });
}

export async function longLists(lab: Lab): Promise<Figure[]> {
  const figures = [];
  for (const list of LISTS) {
    const rows = (count: number) => () => firstPaint(lab, list, count);
    figures.push({
      name: `First paint of ${list.name} with 1,000 rows, against 20`,
      ...(await compare(rows(1000), rows(20), RUNS, 2)),
      basis: `From the press on the home; ${list.basis}; ${RUNS} runs each`,
    });
  }
  return figures;
}

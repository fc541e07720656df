import { lastCreatedFirst } from '@/core/format/calendar';
import { groupDigits } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PickupOrder } from '@/domain/orders/records';

import type { Settlement, SettlementItem } from './records';

/** One settlement as either side sees it in its history. Times are epoch milliseconds. */
export interface HistoryRow {
  id: string;
  kind: 'pickup' | 'dropoff';
  /** Of the money: a buying point gave it, a producer received it. */
  direction: 'given' | 'received';
  /** 0 when the record has no date. */
  createdAt: number;
  counterpartName: string;
  /** Only a buying point sees it. */
  counterpartPhone?: string;
  itemsSummary: string;
  /** Of the first line. */
  materialId?: string;
  items: SettlementItem[];
  settledAt?: number;
  orderId?: string;
  totalMnt: number;
  status: string;
}

interface HistorySources {
  isCenter: boolean;
  pickups: readonly Settlement[];
  walkIns: readonly Settlement[];
  /** A producer's own orders, which are its only source of buying points' names. */
  orders: readonly Pick<PickupOrder, 'orderId' | 'claimedByCenterName'>[];
}

const UNNAMED_PRODUCER = 'Тушаагч';
export const UNNAMED_CENTER = 'Дахивар нөөцийн цэг';

/** The other side's name as shown. Only the word that stands for a missing name is translated. */
export function counterpartLabel(name: string, t: Translate): string {
  return name === UNNAMED_PRODUCER || name === UNNAMED_CENTER ? t(name) : name;
}

const SHORT_UNITS = { kg: 'кг', piece: 'ш', m3: 'м³', tn: 'тн' };

/** "Хуванцар – 12.35 кг +2": the first line, and how many follow. */
export function summariseItems([first, ...rest]: readonly SettlementItem[]): string {
  if (!first) return '—';
  const unit = lookup(SHORT_UNITS, first.unit) ?? SHORT_UNITS.piece;
  const more = rest.length > 0 ? ` +${rest.length}` : '';
  return `${first.materialName} – ${groupDigits(first.quantity, 2)} ${unit}${more}`;
}

/** Pickups and walk-ins as one list, newest first, cut to `limit` rows when one is given. */
export function toHistoryRows(
  { isCenter, pickups, walkIns, orders }: HistorySources,
  limit?: number,
): HistoryRow[] {
  const centerNames = new Map<string | undefined, string | undefined>(
    orders.map((order) => [order.orderId, order.claimedByCenterName]),
  );

  function toRow(kind: HistoryRow['kind'], settlement: Settlement): HistoryRow {
    const { items, completedAt, autoCreditedAt, scannedAt } = settlement;
    const orderId = kind === 'pickup' ? settlement.orderId : undefined;
    return {
      id: settlement.verifId,
      kind,
      direction: isCenter ? 'given' : 'received',
      createdAt: settlement.createdAt?.getTime() ?? 0,
      counterpartName: isCenter
        ? settlement.producerName || UNNAMED_PRODUCER
        : centerNames.get(orderId) || UNNAMED_CENTER,
      counterpartPhone: isCenter ? settlement.producerPhone : undefined,
      itemsSummary: summariseItems(items),
      materialId: items[0]?.materialId,
      items,
      settledAt: (completedAt ?? autoCreditedAt ?? scannedAt)?.getTime(),
      orderId,
      totalMnt: settlement.totalMnt,
      status: settlement.status,
    };
  }

  return [
    ...pickups.map((pickup) => toRow('pickup', pickup)),
    ...walkIns.map((walkIn) => toRow('dropoff', walkIn)),
  ]
    .sort(lastCreatedFirst)
    .slice(0, limit);
}

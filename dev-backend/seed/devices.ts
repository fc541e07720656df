/*
 * Stores a tree of device types as flat nodes. For each branch plant writes one record, then calls
 * itself on the kids with the branch's id as their parent. All levels land in one collection, so a
 * node id must be unique across the whole tree, not just among its siblings.
 */
import type { DeviceNode } from '@/domain/devices/records';

import { deviceNodes } from '../functions/staff/devices';
import { picture } from './pictures';

interface Branch extends Partial<Pick<DeviceNode, 'note' | 'icon' | 'active'>> {
  name: string;
  /**
   * Left out where a group has no range of its own, as with 'computer'; a single price is written
   * as two equal ends.
   */
  price?: [min: number, max: number];
  scene?: Parameters<typeof picture>[1];
  /** By node id, in the order shown. */
  kids?: Record<string, Branch>;
}

const TREE: Record<string, Branch> = {
  phone: {
    name: 'Гар утас',
    price: [2000, 50_000],
    scene: { emoji: '📱', tone: 'blue' },
    kids: {
      smartphone: {
        name: 'Ухаалаг утас',
        icon: 'Smartphone',
        price: [5000, 50_000],
        kids: {
          'smartphone-works': {
            name: 'Асдаг',
            note: 'Дэлгэц нь хагарсан ч асдаг',
            icon: 'Smartphone',
            price: [20_000, 50_000],
          },
          'smartphone-dead': {
            name: 'Асдаггүй',
            note: 'Эх хавтан нь бүрэн байх шаардлагатай',
            icon: 'Smartphone',
            price: [5000, 5000],
          },
        },
      },
      'button-phone': { name: 'Товчлуурт утас', icon: '📞', price: [2000, 2000] },
    },
  },
  tablet: { name: 'Таблет', price: [8000, 40_000], icon: 'Tablet' },
  computer: {
    name: 'Компьютер',
    scene: { emoji: '💻', tone: 'violet' },
    kids: {
      laptop: { name: 'Зөөврийн компьютер', icon: 'Laptop', price: [15_000, 120_000] },
      monitor: {
        name: 'Дэлгэц',
        note: 'Зөвхөн хавтгай дэлгэц',
        icon: 'Monitor',
        price: [6000, 6000],
      },
    },
  },
  printer: { name: 'Принтер', price: [12_000, 12_000], scene: { emoji: '🖨️', tone: 'amber' } },
  television: { name: 'Хуучин зурагт', icon: 'Tv', price: [3000, 3000], active: false },
};

function plant(branches: Record<string, Branch>, parentId?: string) {
  // The order restarts at 10 on each level: 'button-phone', second under 'phone', gets 20. The
  // empty default for kids ends the recursion at a leaf.
  Object.entries(branches).forEach(([nodeId, { price, scene, kids = {}, ...fields }], index) => {
    // The default for active comes before the spread, so 'television' can switch it off. At the
    // top level parentId is undefined.
    deviceNodes.set(nodeId, {
      active: true,
      ...fields,
      parentId,
      order: (index + 1) * 10,
      priceMinMnt: price?.[0],
      priceMaxMnt: price?.[1],
      imageUrl: scene && picture(`device-${nodeId}`, scene),
    });
    plant(kids, nodeId);
  });
}

export function seedDevices(): void {
  plant(TREE);
}

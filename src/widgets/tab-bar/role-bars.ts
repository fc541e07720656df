import type { RoleGroup } from '@/core/navigation/role-groups';
import {
  IconBuilding2,
  IconClock,
  IconFileText,
  IconHome,
  IconMapPin,
  IconPackage,
  IconQr,
  IconRecycle,
  IconStar,
  IconTrendingUp,
  IconWallet,
  type IconComponent,
} from '@/design-system/icons';

export interface BarItem {
  label: string;
  /** Shown under the icon where the label would be too long. */
  short?: string;
  icon: IconComponent;
}

export interface TabEntry extends BarItem {
  /** The tab's route in its group's tab navigator. */
  route: string;
}

export interface ActionEntry extends BarItem {
  href: string;
}

const HOME: TabEntry = { route: 'index', label: 'Нүүр', icon: IconHome };
const CENTERS: TabEntry = { route: 'centers', label: 'Дахивар нөөцийн цэг', icon: IconMapPin };
const WALLET: TabEntry = { route: 'wallet', label: 'Хэтэвч', icon: IconWallet };
const HISTORY: TabEntry = { route: 'history', label: 'Түүх', icon: IconClock };
const SCAN: BarItem = { label: 'QR уншуулах', short: 'QR', icon: IconQr };

/** The tabs of each role, in bar order. */
export const TABS_FOR_ROLE: Record<RoleGroup, readonly TabEntry[]> = {
  user: [HOME, { ...CENTERS, route: 'center' }, WALLET, HISTORY],
  org: [HOME, { route: 'orders', label: 'Захиалга', icon: IconPackage }, CENTERS, WALLET],
  ctr: [
    { ...HOME, label: 'Хяналт' },
    { route: 'active', label: 'Идэвхтэй захиалга', icon: IconPackage },
    { route: 'discover', label: 'Захиалга авах', icon: IconMapPin },
    WALLET,
  ],
  child: [
    HOME,
    CENTERS,
    { route: 'points', label: 'Миний оноо', short: 'Оноо', icon: IconStar },
    HISTORY,
  ],
  collector: [
    { ...HOME, label: 'Бүртгэл' },
    { route: 'records', label: 'Бүртгэлийн түүх', short: 'Түүх', icon: IconFileText },
    { route: 'report', label: 'Тайлан', icon: IconTrendingUp },
    { route: 'schools', label: 'Сургуулиуд', short: 'Сургууль', icon: IconBuilding2 },
  ],
};

/** Each role's most frequent task, on the round button in the middle of its bar. */
export const ACTION_FOR_ROLE: Record<RoleGroup, ActionEntry> = {
  user: { ...SCAN, href: '/user/scan' },
  org: { ...SCAN, href: '/org/orders/scan' },
  ctr: {
    label: 'Цэг дээр ирсэн дахивар',
    short: 'Дахивар авах',
    icon: IconRecycle,
    href: '/ctr/walkin/lookup',
  },
  child: { label: 'Миний QR', icon: IconQr, href: '/child/qr' },
  collector: { label: 'Сурагч бүртгэх', short: 'QR унших', icon: IconQr, href: '/collector/scan' },
};

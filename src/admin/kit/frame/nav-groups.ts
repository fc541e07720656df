import {
  IconAlertTriangle,
  IconArrowDown,
  IconBell,
  IconCalendar,
  IconCamera,
  IconClock,
  IconCoins,
  IconFileText,
  IconGrid,
  IconMail,
  IconMessageCircle,
  IconPackage,
  IconSettings,
  IconShieldCheck,
  IconShoppingBag,
  IconTag,
  IconTruck,
  IconUser,
  IconVideo,
  IconWallet,
  type IconComponent,
} from '@/design-system/icons';

export interface AdminNavItem {
  id: string;
  label: string;
  icon: IconComponent;
  href: string;
  /** A queue that people are waiting on; its icon is coral. */
  critical?: boolean;
}

interface AdminNavGroup {
  label: string;
  items: readonly AdminNavItem[];
}

function item(id: string, label: string, icon: IconComponent, href: string): AdminNavItem {
  return { id, label, icon, href };
}

const critical = (entry: AdminNavItem): AdminNavItem => ({ ...entry, critical: true });

/** The console's menu, in display order. */
export const ADMIN_NAV_GROUPS: readonly AdminNavGroup[] = [
  {
    label: 'Хяналт',
    items: [
      item('dash', 'Хяналт', IconGrid, '/admin'),
      item('logs', 'Логууд', IconClock, '/admin/logs'),
      item('otp', 'OTP бүртгэл', IconMail, '/admin/otp'),
    ],
  },
  {
    label: 'Хэрэглэгчид',
    items: [
      critical(item('kyc', 'Бүртгэл', IconShieldCheck, '/admin/kyc')),
      item('users', 'Хэрэглэгчид', IconUser, '/admin/users'),
    ],
  },
  {
    label: 'Төлбөр тооцоо',
    items: [
      item('txns', 'Гүйлгээ', IconCoins, '/admin/transactions'),
      critical(item('payouts', 'Төлбөр', IconArrowDown, '/admin/payouts')),
      item('subs', 'Багц', IconCalendar, '/admin/subscriptions'),
      item('haul', 'Хог ачуулах', IconTruck, '/admin/haul'),
      item('settle', 'Тооцоо', IconWallet, '/admin/settlements'),
    ],
  },
  {
    label: 'Сурагчийн хөтөлбөр',
    items: [
      item('children', 'Бүртгэл', IconUser, '/admin/children'),
      item('childItems', 'Авах зүйлс', IconTag, '/admin/child-items'),
      item('childReport', 'Хөтөлбөрийн тайлан', IconGrid, '/admin/child-report'),
    ],
  },
  {
    label: 'Хандалт',
    items: [
      critical(item('disputes', 'Маргаан', IconAlertTriangle, '/admin/disputes')),
      critical(item('feedback', 'Санал хүсэлт', IconMessageCircle, '/admin/feedback')),
    ],
  },
  {
    label: 'Контент',
    items: [
      item('rates', 'Ханш', IconTag, '/admin/rates'),
      item('devices', 'Электрон хог хаягдал', IconTag, '/admin/devices'),
      item('products', 'Бараа', IconPackage, '/admin/products'),
      item('productOrders', 'Дэлгүүрийн захиалга', IconShoppingBag, '/admin/product-orders'),
      item('courses', 'Сургалт', IconCalendar, '/admin/courses'),
      item('videos', 'Видео', IconVideo, '/admin/videos'),
      item('intro', 'Интро видео', IconCamera, '/admin/intro'),
      item('banner', 'Зураг', IconCamera, '/admin/banner'),
      item('news', 'Мэдээ', IconFileText, '/admin/news'),
      item('comments', 'Сэтгэгдэл', IconFileText, '/admin/comments'),
      item('bookings', 'Сургалтын бүртгэл', IconCalendar, '/admin/bookings'),
      item('volunteers', 'Сайн дурын хүсэлт', IconUser, '/admin/volunteers'),
      item('contracts', 'Гэрээ', IconFileText, '/admin/contracts'),
    ],
  },
  {
    label: 'Тохиргоо',
    items: [
      item('settings', 'Тохиргоо', IconSettings, '/admin/settings'),
      item('notifs', 'Мэдэгдэл', IconBell, '/admin/notifications'),
      item('campaigns', 'Автомат мэдэгдэл', IconClock, '/admin/campaigns'),
    ],
  },
];

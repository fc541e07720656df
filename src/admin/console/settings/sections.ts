import type { SectionKey } from '@/admin/shared/setting-kinds';
import {
  IconClock,
  IconCreditCard,
  IconGift,
  IconInstagram,
  IconPhone,
  IconShieldCheck,
  IconTruck,
  IconUser,
  IconWallet,
  type IconComponent,
} from '@/design-system';
import type { Tone } from '@/design-system/theme';

interface Section {
  key: SectionKey;
  icon: IconComponent;
  accent: Tone;
  title: string;
  sub: string;
}

/** The sections that hold settings, in the page's order. */
export const SECTIONS: readonly Section[] = [
  {
    key: 'fee',
    icon: IconWallet,
    accent: 'coral',
    title: 'Шимтгэл',
    sub: 'Гүйлгээний нийт шимтгэлийн хуваарилалт',
  },
  {
    key: 'plans',
    icon: IconCreditCard,
    accent: 'blue',
    title: 'Багцын үнэ',
    sub: 'Захиалгын багцын үнэ ба санал болгох багц',
  },
  {
    key: 'regularPlans',
    icon: IconUser,
    accent: 'green',
    title: 'Иргэний багц',
    sub: 'Иргэний захиалгын багцын үнэ ба гэрээний хувилбар',
  },
  {
    key: 'points',
    icon: IconGift,
    accent: 'amber',
    title: 'Урамшуулал оноо',
    sub: 'Оноо цуглуулах ба хөнгөлөлтөд ашиглах тохиргоо',
  },
  {
    key: 'delivery',
    icon: IconTruck,
    accent: 'blue',
    title: 'Дэлгүүрийн хүргэлт',
    sub: 'Хүргэлт асаах/унтраах ба тогтмол хүргэлтийн төлбөр',
  },
  {
    key: 'haulFee',
    icon: IconTruck,
    accent: 'coral',
    title: 'Хог ачуулах хураамж',
    sub: 'Иргэний хог ачуулалтын хураамж тооцох тохиргоо',
  },
  {
    key: 'limits',
    icon: IconClock,
    accent: 'amber',
    title: 'Хугацаа / хязгаар',
    sub: 'Амьдралын мөчлөг ба хязгаарын утгууд',
  },
  {
    key: 'contact',
    icon: IconPhone,
    accent: 'green',
    title: 'Холбоо барих',
    sub: 'Нүүр хуудасны хөл хэсэгт харагдах мэдээлэл',
  },
  {
    key: 'social',
    icon: IconInstagram,
    accent: 'blue',
    title: 'Сошиал холбоос',
    sub: 'Тусламжийн хуудсанд харагдах сошиал суваг',
  },
  {
    key: 'security',
    icon: IconShieldCheck,
    accent: 'blue',
    title: 'Аюулгүй байдал',
    sub: 'Нэвтрэх OTP, бүртгэлийн хандалт ба шаардах баримт',
  },
];

import {
  IconAlertTriangle,
  IconBell,
  IconCheck,
  IconFileText,
  IconReceipt,
  IconRecycle,
} from '@/design-system/icons';
import { followedBy, joined, money } from '@/domain/notifications/phrases';

import { givenReason, type NotificationRow, type NotificationRows } from './row';

const MESSAGE = {
  icon: IconBell,
  title: 'Мэдэгдэл',
  ownTitle: ({ title }) => title,
  ownBody: ({ body }) => body,
} satisfies Partial<NotificationRow>;

/** For a type that this version of the app does not know. */
export const UNKNOWN_TYPE_ROW: NotificationRow = { ...MESSAGE, tone: 'neutral' };

/** The school programme, the shop, courses, news and broadcasts. */
export const GENERAL_ROWS = {
  child_handin_recorded: {
    icon: IconRecycle,
    tone: 'green',
    title: 'Тушаалт бүртгэгдлээ',
    body: 'Таны тушаалт бүртгэгдлээ',
    ownBody: ({ schoolName, amountMnt, points }) =>
      joined(schoolName, money(amountMnt), points ? `+${points} оноо` : undefined),
  },
  child_handin_voided: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Тушаалт хүчингүй болов',
    body: 'Бүртгэл засагдсан тул тушаалт хүчингүй боллоо',
    ownBody: givenReason,
  },
  product_order_paid: {
    icon: IconReceipt,
    tone: 'green',
    title: 'Захиалга баталгаажлаа',
    body: 'Дэлгүүрийн захиалгын төлбөр амжилттай төлөгдлөө',
  },
  course_booking_confirmed: {
    icon: IconCheck,
    tone: 'green',
    title: 'Сургалтад бүртгэгдлээ',
    body: 'Таны сургалтын бүртгэл баталгаажлаа',
  },
  course_content_ready: {
    icon: IconCheck,
    tone: 'green',
    title: 'Хичээл нэмэгдлээ',
    body: 'Бүртгүүлсэн сургалтын хичээлүүд бэлэн боллоо',
    ownBody: ({ courseTitle }) => followedBy(courseTitle, ' — хичээлүүд нь бэлэн боллоо'),
  },
  news_published: {
    icon: IconFileText,
    tone: 'blue',
    title: 'Шинэ мэдээ',
    body: 'Шинэ мэдээ нийтлэгдлээ',
    ownTitle: ({ category }) => (category ? `Шинэ мэдээ · ${category}` : undefined),
    ownBody: ({ title }) => title,
  },
  admin_broadcast: { ...MESSAGE, tone: 'blue' },
} satisfies NotificationRows;

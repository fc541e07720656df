import { lookup } from '@/core/lookup';
import type { NotificationType } from '@/core/push/notification-href';
import {
  IconAlertTriangle,
  IconArrowDown,
  IconBell,
  IconCheck,
  IconClock,
  IconCreditCard,
  IconFileText,
  IconLandmark,
  IconReceipt,
  IconRecycle,
  IconShieldCheck,
  IconStar,
  IconTruck,
  IconX,
  type IconName,
} from '@/design-system/icons';
import { ORDER_ISSUE_LABELS } from '@/domain/fleet/order-issues';
import { day, followedBy, joined, money, planName } from '@/domain/notifications/phrases';
import type { NotificationPayload } from '@/domain/notifications/records';
import { formatWindowDate } from '@/domain/orders/windows';

type FromPayload = (payload: NotificationPayload) => string | undefined;

export interface NotificationRow {
  icon: IconName;
  tone: 'green' | 'blue' | 'amber' | 'red' | 'neutral';
  title: string;
  body?: string;
  /** What stands in place of `title` and `body`, where the payload has what it takes. */
  ownTitle?: FromPayload;
  ownBody?: FromPayload;
  /** A page to open before the route. */
  externalUrl?: FromPayload;
}

const givenReason: FromPayload = ({ reason }) => reason;

const MESSAGE = {
  icon: IconBell,
  title: 'Мэдэгдэл',
  ownTitle: ({ title }) => title,
  ownBody: ({ body }) => body,
} satisfies Partial<NotificationRow>;

const MEMBERSHIP: NotificationRow = {
  icon: IconBell,
  tone: 'blue',
  title: 'Гишүүнчлэлийн мэдээлэл',
  body: 'Гишүүнчлэлийн илгээмжид өөрчлөлт орлоо',
  ownBody: ({ status }) => (status ? `Төлөв: ${status}` : undefined),
};

/** For a type that this version of the app does not know. */
export const UNKNOWN_TYPE_ROW: NotificationRow = { ...MESSAGE, tone: 'neutral' };

/** How each type of notification reads in the feed. */
export const NOTIFICATION_ROWS: Record<NotificationType, NotificationRow> = {
  order_credited: {
    icon: IconArrowDown,
    tone: 'green',
    title: 'Төлбөр орлоо',
    body: 'Дахиврын төлбөр хэтэвчид орлоо',
    ownBody: ({ amountMnt }) => followedBy(money(amountMnt), ' таны хэтэвчид нэмэгдлээ'),
  },
  verification_completed: {
    icon: IconCheck,
    tone: 'green',
    title: 'Гүйлгээ дууслаа',
    body: 'Захиалга амжилттай баталгаажлаа',
  },
  verification_auto_confirmed: {
    icon: IconCheck,
    tone: 'blue',
    title: 'Автоматаар баталгаажлаа',
    body: 'Хариу ирээгүй тул автоматаар баталгаажлаа',
  },
  verification_payment_due: {
    icon: IconCreditCard,
    tone: 'amber',
    title: 'Төлбөр төлөх шаардлагатай',
    body: 'Баталгаажуулалтын төлбөр хүлээгдэж байна',
    ownBody: ({ amountMnt }) => followedBy(money(amountMnt), ' төлбөр хүлээгдэж байна'),
  },
  verification_payment_failed: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Төлбөр амжилтгүй',
    body: 'Цэгийн төлбөр хугацаандаа төлөгдсөнгүй',
  },
  charge_expired: {
    icon: IconClock,
    tone: 'red',
    title: 'Нэхэмжлэлийн хугацаа дууслаа',
    body: 'Төлбөрийн нэхэмжлэл хүчингүй болсон',
  },
  payout_paid: {
    icon: IconLandmark,
    tone: 'green',
    title: 'Шилжүүлэг хийгдлээ',
    body: 'Долоо хоногийн төлбөр шилжсэн',
    ownBody: ({ netAmountMnt, amountMnt }) =>
      followedBy(money(netAmountMnt ?? amountMnt), ' таны банкны данс руу шилжлээ'),
  },
  payout_failed: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Шилжүүлэг амжилтгүй',
    body: 'Банкны шилжүүлэг амжилтгүй боллоо',
    ownBody: givenReason,
  },
  payout_report_generated: {
    icon: IconReceipt,
    tone: 'blue',
    title: 'Долоо хоногийн тооцоо бэлэн',
    body: 'Энэ долоо хоногийн төлбөр тооцоологдлоо',
    ownBody: ({ amountMnt }) => followedBy(money(amountMnt), ' төлбөр боловсруулагдаж байна'),
  },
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
  kyc_approved: {
    icon: IconShieldCheck,
    tone: 'green',
    title: 'Баталгаажуулалт зөвшөөрөгдлөө',
    body: 'Таны бүртгэл идэвхжлээ',
  },
  kyc_rejected: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Баталгаажуулалт татгалзлаа',
    body: 'Баримт бичгээ дахин ачаална уу',
    ownBody: givenReason,
  },
  subscription_activated: {
    icon: IconCheck,
    tone: 'green',
    title: 'Багц идэвхжлээ',
    body: 'Таны захиалгын багц амжилттай идэвхжлээ',
    ownBody: ({ plan, expiresAtMs, amountMnt }) =>
      joined(
        planName(plan),
        followedBy(day(expiresAtMs), ' хүртэл'),
        money(amountMnt || undefined),
      ),
  },
  subscription_renewal_invoice: {
    icon: IconReceipt,
    tone: 'amber',
    title: 'Багц сунгах нэхэмжлэл',
    ownBody: ({ plan, amountMnt, checkoutUrl }) =>
      joined(
        planName(plan),
        money(amountMnt || undefined),
        checkoutUrl ? 'Дарж төлнө үү' : 'Багцаа сунгах нэхэмжлэл үүслээ',
      ),
    externalUrl: ({ checkoutUrl }) => checkoutUrl,
  },
  subscription_grace: {
    icon: IconClock,
    tone: 'amber',
    title: 'Багцын хугацаа дууслаа',
    body: 'Тасралтгүй үргэлжлүүлэхийн тулд сунгана уу',
    ownBody: ({ expiresAtMs, expiresAt, graceEndsAtMs }) =>
      joined(
        followedBy(day(expiresAtMs) ?? day(expiresAt), '-нд дууссан'),
        followedBy(day(graceEndsAtMs), ' хүртэл ашиглах боломжтой'),
      ),
  },
  subscription_expired: {
    icon: IconClock,
    tone: 'red',
    title: 'Багц дууслаа',
    body: 'Захиалгын багцын хугацаа дууссан',
    ownBody: ({ plan, expiresAtMs }) =>
      joined(planName(plan), followedBy(day(expiresAtMs), '-нд дууссан')),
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
  order_available: {
    icon: IconTruck,
    tone: 'green',
    title: 'Шинэ дахивар захиалга',
    body: '«Захиалга авах» дэлгэцээс хүлээн авна уу',
    ownTitle: ({ kind }) => (kind === 'haul' ? 'Шинэ хог ачуулах захиалга' : undefined),
    ownBody: ({ requesterName, addressFormatted }) => joined(requesterName, addressFormatted),
  },
  haul_order_paid: {
    icon: IconTruck,
    tone: 'green',
    title: 'Хог ачуулах төлбөр төлөгдлөө',
    body: 'Хүсэлт тань нийтлэгдэж, цэг хүлээн авахыг хүлээж байна',
  },
  haul_order_completed: {
    icon: IconCheck,
    tone: 'green',
    title: 'Хог ачуулалт дууслаа',
    body: 'Таны хүсэлт амжилттай биелэгдлээ',
  },
  haul_order_expired: {
    icon: IconClock,
    tone: 'amber',
    title: 'Хог ачуулах хүсэлт дууслаа',
    body: 'Төлбөр хийгдээгүй тул хүсэлт цуцлагдлаа',
  },
  course_content_ready: {
    icon: IconCheck,
    tone: 'green',
    title: 'Хичээл нэмэгдлээ',
    body: 'Бүртгүүлсэн сургалтын хичээлүүд бэлэн боллоо',
    ownBody: ({ courseTitle }) => followedBy(courseTitle, ' — хичээлүүд нь бэлэн боллоо'),
  },
  haul_refund_requested: {
    icon: IconAlertTriangle,
    tone: 'amber',
    title: 'Буцаалт хүлээгдэж байна',
    body: 'Хог ачуулах төлбөр буцаах хүсэлт ирлээ',
    ownBody: ({ feeMnt, requesterName, reason }) => joined(money(feeMnt), requesterName, reason),
  },
  haul_refund_pending: {
    icon: IconClock,
    tone: 'amber',
    title: 'Төлбөрийг буцаана',
    body: 'Ачилт хийгдээгүй тул үйлчилгээний төлбөрийг буцаана',
    ownBody: ({ feeMnt }) => followedBy(money(feeMnt), ' — ажлын 1–3 хоногт буцаана'),
  },
  haul_refund_declined: {
    icon: IconX,
    tone: 'red',
    title: 'Буцаалтын хүсэлт татгалзлаа',
    body: 'Буцаалтын хүсэлтийг хүлээж авсангүй',
    ownBody: givenReason,
  },
  haul_order_refunded: {
    icon: IconArrowDown,
    tone: 'blue',
    title: 'Төлбөр буцаагдлаа',
    body: 'Хог ачуулах төлбөрийг буцаан олголоо',
    ownBody: ({ amountMnt, feeMnt }) => followedBy(money(amountMnt ?? feeMnt), ' буцаан олголоо'),
  },
  account_suspended: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Бүртгэл түр хаагдлаа',
    body: 'Админ таны бүртгэлийг түр хязгаарласан байна',
    ownBody: givenReason,
  },
  order_claimed: {
    icon: IconTruck,
    tone: 'blue',
    title: 'Захиалга авлаа',
    body: 'Дахивар нөөцийн цэг таны захиалгыг авлаа',
    ownBody: ({ centerName }) => followedBy(centerName, ' таны захиалгыг авлаа'),
  },
  order_expired: {
    icon: IconClock,
    tone: 'amber',
    title: 'Захиалгын хугацаа дууслаа',
    body: 'Таны захиалга хүлээгдээгүй дуусгавар болов',
  },
  order_cancelled: {
    icon: IconX,
    tone: 'red',
    title: 'Захиалга цуцлагдлаа',
    body: 'Захиалгыг хүсэгч цуцалсан байна',
  },
  verification_cancelled_by_center: {
    icon: IconX,
    tone: 'red',
    title: 'Захиалга цуцлагдлаа',
    body: 'Цэг захиалгыг цуцалсан',
    ownBody: ({ reason }) => (reason ? `Шалтгаан: ${reason}` : undefined),
  },
  order_scheduled: {
    icon: IconTruck,
    tone: 'blue',
    title: 'Машин ачихаар төлөвлөгдлөө',
    body: 'Таны захиалга маршрутад орлоо',
    ownBody: ({ plannedRouteDate, vehicleLabel }) =>
      joined(plannedRouteDate && `${formatWindowDate(plannedRouteDate)}-нд ачина`, vehicleLabel),
  },
  news_published: {
    icon: IconFileText,
    tone: 'blue',
    title: 'Шинэ мэдээ',
    body: 'Шинэ мэдээ нийтлэгдлээ',
    ownTitle: ({ category }) => (category ? `Шинэ мэдээ · ${category}` : undefined),
    ownBody: ({ title }) => title,
  },
  order_released_by_center: {
    icon: IconTruck,
    tone: 'amber',
    title: 'Захиалга дахин нээгдлээ',
    body: 'Авсан цэг ажлаа буцаалаа. Захиалга өөр цэгт санал болгогдож байна',
  },
  order_issue: {
    icon: IconAlertTriangle,
    tone: 'amber',
    title: 'Захиалагч асуудал мэдэгдлээ',
    body: 'Товлосон ачуулгын талаар',
    ownBody: ({ reason }) => lookup(ORDER_ISSUE_LABELS, reason) ?? (reason || undefined),
  },
  order_feedback: {
    icon: IconStar,
    tone: 'amber',
    title: 'Захиалагчийн санал',
    ownBody: ({ producerName = 'Захиалагч', score, comment }) =>
      producerName +
      (score === undefined ? '' : ` · ${score}★`) +
      (comment ? ` — ${comment}` : ' захиалгын талаар санал үлдээлээ'),
  },
  dispute_opened: {
    icon: IconAlertTriangle,
    tone: 'amber',
    title: 'Маргаан үүслээ',
    body: 'Гүйлгээний талаар маргаан гарсан',
  },
  dispute_resolved: {
    icon: IconShieldCheck,
    tone: 'blue',
    title: 'Маргаан шийдвэрлэгдлээ',
    body: 'Таны маргаан шийдвэрлэгдлээ',
    ownBody: ({ outcome }) => (outcome ? 'Маргааны шийдвэр гарлаа' : undefined),
  },
  member_submission_new: MEMBERSHIP,
  member_submission_update: MEMBERSHIP,
  admin_broadcast: { ...MESSAGE, tone: 'blue' },
};

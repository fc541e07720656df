/*
 * Maps settlement, payout and dispute notification types to their rows, in the same shape as the
 * order rows. The fixed title and body suit any payload, and `ownBody` swaps in a text with the
 * amount or reason of the case at hand. Money texts pass the amount through `money` and then
 * `followedBy`, which takes the rest of the sentence; that suffix starts with a space because it
 * continues the amount.
 */
import {
  IconAlertTriangle,
  IconArrowDown,
  IconCheck,
  IconClock,
  IconCreditCard,
  IconLandmark,
  IconReceipt,
  IconShieldCheck,
  IconX,
} from '@/design-system/icons';
import { followedBy, money } from '@/domain/notifications/phrases';

import { givenReason, type NotificationRows } from './row';

/** Settlements, their disputes and payouts. */
export const SETTLEMENT_ROWS = {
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
    // The net amount is preferred because the sentence speaks of what reached the bank account.
    // With `netAmountMnt` 95000 and `amountMnt` 100000 the text is built from 95000; the other
    // figure serves when the net one is null or undefined.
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
  verification_cancelled_by_center: {
    icon: IconX,
    tone: 'red',
    title: 'Захиалга цуцлагдлаа',
    body: 'Цэг захиалгыг цуцалсан',
    // The reason needs its "Шалтгаан:" prefix here, so `givenReason` would not do. A missing or
    // empty reason returns undefined rather than a prefix with nothing after it.
    ownBody: ({ reason }) => (reason ? `Шалтгаан: ${reason}` : undefined),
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
    // The outcome's value is not shown; its presence alone changes the wording to say that a
    // decision is out.
    ownBody: ({ outcome }) => (outcome ? 'Маргааны шийдвэр гарлаа' : undefined),
  },
} satisfies NotificationRows;

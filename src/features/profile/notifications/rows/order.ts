/*
 * Maps order and haul notification types to the wording, icon and tone of their rows. Each entry
 * carries a fixed Mongolian title, and an `ownTitle` or `ownBody` function may build a more
 * specific text from the notification's payload. Such a function returns undefined when the
 * payload lacks what it needs, which leaves the fixed text in place. Ending on `satisfies` checks
 * keys and fields against `NotificationRows` while the constant keeps its own exact set of keys,
 * so a mistyped notification type fails to compile.
 */
import { lookup } from '@/core/lookup';
import {
  IconAlertTriangle,
  IconArrowDown,
  IconCheck,
  IconClock,
  IconStar,
  IconTruck,
  IconX,
} from '@/design-system/icons';
import { ORDER_ISSUE_LABELS } from '@/domain/fleet/order-issues';
import { followedBy, joined, money } from '@/domain/notifications/phrases';
import { formatWindowDate } from '@/domain/orders/windows';

import { givenReason, type NotificationRows } from './row';

/** Pickup orders and hauls. */
export const ORDER_ROWS = {
  order_available: {
    icon: IconTruck,
    tone: 'green',
    title: 'Шинэ дахивар захиалга',
    body: '«Захиалга авах» дэлгэцээс хүлээн авна уу',
    // Hauls share this notification type with recyclable pickups, so `kind` decides the title.
    // Every other kind, or none, gives undefined and keeps the recyclables title.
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
    // The amount actually given back wins over the fee. `??` falls through on null or undefined
    // but not on 0: with no `amountMnt` and a `feeMnt` of 5000, the text is built from 5000.
    ownBody: ({ amountMnt, feeMnt }) => followedBy(money(amountMnt ?? feeMnt), ' буцаан олголоо'),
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
  order_scheduled: {
    icon: IconTruck,
    tone: 'blue',
    title: 'Машин ачихаар төлөвлөгдлөө',
    body: 'Таны захиалга маршрутад орлоо',
    // The `&&` keeps the suffix from being glued to a missing date; without it the row could read
    // "undefined-нд ачина".
    ownBody: ({ plannedRouteDate, vehicleLabel }) =>
      joined(plannedRouteDate && `${formatWindowDate(plannedRouteDate)}-нд ачина`, vehicleLabel),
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
    // A known reason code becomes its label, and an unknown one is shown as it came. The last `||`
    // turns an empty reason into undefined, so the fixed body stays instead of a blank line.
    ownBody: ({ reason }) => lookup(ORDER_ISSUE_LABELS, reason) ?? (reason || undefined),
  },
  order_feedback: {
    icon: IconStar,
    tone: 'amber',
    title: 'Захиалагчийн санал',
    // The one row here without a fixed body, so this function has to yield text for any payload;
    // the default name sees to that. A score of 4 and the comment "Сайн" give "Захиалагч · 4★ —
    // Сайн", while neither gives "Захиалагч захиалгын талаар санал үлдээлээ". The score is
    // compared with undefined so that 0 still prints.
    ownBody: ({ producerName = 'Захиалагч', score, comment }) =>
      producerName +
      (score === undefined ? '' : ` · ${score}★`) +
      (comment ? ` — ${comment}` : ' захиалгын талаар санал үлдээлээ'),
  },
} satisfies NotificationRows;

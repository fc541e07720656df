import {
  IconAlertTriangle,
  IconBell,
  IconCheck,
  IconClock,
  IconReceipt,
  IconShieldCheck,
} from '@/design-system/icons';
import { day, followedBy, joined, money, planName } from '@/domain/notifications/phrases';

import { givenReason, type NotificationRow, type NotificationRows } from './row';

const MEMBERSHIP: NotificationRow = {
  icon: IconBell,
  tone: 'blue',
  title: 'Гишүүнчлэлийн мэдээлэл',
  body: 'Гишүүнчлэлийн илгээмжид өөрчлөлт орлоо',
  ownBody: ({ status }) => (status ? `Төлөв: ${status}` : undefined),
};

/** The account's review, plan and standing. */
export const MEMBERSHIP_ROWS = {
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
  account_suspended: {
    icon: IconAlertTriangle,
    tone: 'red',
    title: 'Бүртгэл түр хаагдлаа',
    body: 'Админ таны бүртгэлийг түр хязгаарласан байна',
    ownBody: givenReason,
  },
  member_submission_new: MEMBERSHIP,
  member_submission_update: MEMBERSHIP,
} satisfies NotificationRows;

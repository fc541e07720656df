import { dotted } from '@/core/format/join';
import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { IconCheck, IconCreditCard, IconStar } from '@/design-system/icons';

interface Offer {
  priceMnt: number;
  pointsToRedeem: number;
  dueMnt: number;
}

/** What the booking button shows, by the way to pay. */
export function bookButton({ priceMnt, pointsToRedeem, dueMnt }: Offer, t: Translate) {
  if (priceMnt <= 0) return { icon: IconCheck, label: t('Бүртгүүлэх') };
  if (pointsToRedeem > 0 && dueMnt === 0) return { icon: IconStar, label: t('Оноогоор захиалах') };
  return { icon: IconCreditCard, label: dotted(t('Сургалт захиалах'), fmtMntAfter(dueMnt)) };
}

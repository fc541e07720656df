import { dotted } from '@/core/format/join';
import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { IconCheck, IconCreditCard, IconStar } from '@/design-system/icons';

interface Offer {
  priceMnt: number;
  pointsToRedeem: number;
  dueMnt: number;
  full: boolean;
  busy: boolean;
}

function wayToPay({ priceMnt, pointsToRedeem, dueMnt }: Offer, t: Translate) {
  if (priceMnt <= 0) return { icon: IconCheck, label: t('Бүртгүүлэх') };
  if (pointsToRedeem > 0 && dueMnt === 0) return { icon: IconStar, label: t('Оноогоор захиалах') };
  return { icon: IconCreditCard, label: dotted(t('Сургалт захиалах'), fmtMntAfter(dueMnt)) };
}

/** What the booking button shows. Its icon tells the way to pay even while it cannot be pressed. */
export function bookButton(offer: Offer, t: Translate) {
  const { icon, label } = wayToPay(offer, t);
  if (offer.full) return { icon, label: t('Суудал дүүрсэн'), disabled: true };
  if (offer.busy) return { icon, label: t('Түр хүлээнэ үү…'), disabled: true };
  return { icon, label, disabled: false };
}

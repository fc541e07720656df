import { commaJoined } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import type { NewPickupOrder } from '@/domain/orders/calls';
import type { TimeOfDay } from '@/domain/orders/windows';

interface Draft {
  materials: NewPickupOrder['materials'];
  date: string;
  tods: ReadonlySet<TimeOfDay>;
}

/** Names what an order still lacks; null when it can be sent. */
export function missingPartsNote(draft: Draft, t: Translate): string | null {
  const { materials, date, tods } = draft;
  const missingParts = commaJoined(
    materials.length === 0 && t('материал'),
    materials.some(({ estimatedQty }) => estimatedQty <= 0) && t('хэмжээ'),
    !date && t('авах өдөр'),
    tods.size === 0 && t('цагийн зурвас'),
  );

  return missingParts ? `${t('Дутуу зүйл байна')}: ${missingParts}.` : null;
}

import { useId, useState } from 'react';

import type { LocalFile } from '@/core/device/local-file';
import { leadingNumber } from '@/core/format/decimal';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useToast } from '@/design-system';
import type { WasteCategory, WasteUnit } from '@/domain/orders/haul';
import { HAUL_SALE, placeHaulOrder } from '@/domain/orders/haul-checkout';
import { usePurchase } from '@/domain/payments/use-purchase';

import { useRequestForm } from '../form/use-request-form';
import type { RequesterRole } from '../requester-role';

export const HAUL_MAX_PHOTOS = 4;

const LIST_PATHS = { regular: '/user/haul-requests', org: '/org/haul-requests' };

/** The state of the haul form, and what each input does to it. Photos go up only when it is sent. */
export function useHaulForm(role: RequesterRole, onPaid: () => void) {
  const t = useT();
  const toast = useToast();
  const { inFront } = useNav();
  const purchase = usePurchase({
    ...HAUL_SALE,
    // Every form is about a haul of its own.
    subject: `haul/${useId()}`,
    onPaid() {
      toast.success(t('Хог ачуулах хүсэлт үүслээ'));
      onPaid();
    },
  });
  const [category, setCategory] = useState<WasteCategory>();
  const [amount, setAmount] = useState('');
  const [unit, setUnit] = useState<WasteUnit>('kg');
  const [description, setDescription] = useState('');
  const [photos, setPhotos] = useState<readonly LocalFile[]>([]);
  const amountValue = leadingNumber(amount);

  const request = useRequestForm({
    role,
    listPath: LIST_PATHS[role],
    goods: category && amountValue > 0 ? { category, description, amountValue, unit } : null,
    send(goods, placement) {
      const order = { ...placement, ...goods };
      return purchase.pay(JSON.stringify([order, photos.map(({ uri }) => uri)]), () =>
        placeHaulOrder(order, photos, inFront),
      );
    },
  });

  return {
    ...request,
    category,
    setCategory,
    amount,
    setAmount,
    unit,
    setUnit,
    description,
    setDescription,
    photos,

    addPhoto: () =>
      request.pickPhoto((file) => setPhotos((held) => [...held, file].slice(0, HAUL_MAX_PHOTOS))),

    removePhoto: (index: number) => setPhotos((held) => held.filter((_, at) => at !== index)),
  };
}

export type HaulFormState = ReturnType<typeof useHaulForm>;

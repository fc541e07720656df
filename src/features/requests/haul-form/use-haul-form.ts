import { useState } from 'react';

import type { LocalFile } from '@/core/device/local-file';
import { leadingNumber } from '@/core/format/decimal';
import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import type { WasteCategory, WasteUnit } from '@/domain/orders/haul';
import { placeHaulOrder } from '@/domain/orders/haul-checkout';

import { useRequestForm } from '../form/use-request-form';
import type { RequesterRole } from '../requester-role';

export const HAUL_MAX_PHOTOS = 4;

/** The state of the haul form, and what each input does to it. Photos go up only when it is sent. */
export function useHaulForm(role: RequesterRole, onPaid: () => void) {
  const t = useT();
  const toast = useToast();
  const [category, setCategory] = useState<WasteCategory>();
  const [amount, setAmount] = useState('');
  const [unit, setUnit] = useState<WasteUnit>('kg');
  const [description, setDescription] = useState('');
  const [photos, setPhotos] = useState<readonly LocalFile[]>([]);
  const amountValue = leadingNumber(amount);

  const request = useRequestForm({
    role,
    goods: category && amountValue > 0 ? { category, description, amountValue, unit } : null,
    async send(goods, placement) {
      const { paid } = await placeHaulOrder({ ...placement, ...goods }, photos);
      if (!paid) {
        throw new Error(
          'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа захиалгаа шалгана уу.',
        );
      }
      toast.success(t('Хог ачуулах хүсэлт үүслээ'));
      onPaid();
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

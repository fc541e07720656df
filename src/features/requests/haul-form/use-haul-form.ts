import { useState } from 'react';

import type { LocalFile } from '@/core/device/local-file';
import { leadingNumber } from '@/core/format/decimal';
import type { WasteCategory, WasteUnit } from '@/domain/orders/haul';

import { useRequestForm } from '../form/use-request-form';
import type { RequesterRole } from '../requester-role';
import { useHaulPayment } from './use-haul-payment';

export const HAUL_MAX_PHOTOS = 4;

const LIST_PATHS = { regular: '/user/haul-requests', org: '/org/haul-requests' };

/** The state of the haul form, and what each input does to it. Photos go up only when it is sent. */
export function useHaulForm(role: RequesterRole, onPaid: () => void) {
  const pay = useHaulPayment(onPaid);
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
    send: (goods, placement) => pay({ ...placement, ...goods }, photos),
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

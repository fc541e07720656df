import { useState } from 'react';

import { useAdditiveDialog, type PageError } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';

import { adminSetMaterialRate } from './calls';
import { idOf } from './material-rules';
import { materialWrites, type MaterialList } from './queries';
import type { PricedMaterial } from './records';

/** Typing a new price in a material's row, and confirming it. One row is edited at a time. */
export function useRateChange(list: MaterialList, page: PageError) {
  const t = useT();
  const [editing, setEditing] = useState<{ matId: string; text: string; refused?: boolean }>();
  const price = Number(editing?.text ?? '');
  const stop = useStable(() => setEditing(undefined));

  const dialog = useAdditiveDialog({
    list,
    idOf,
    page,
    writes: materialWrites,
    blank: { price: 0 },
    valuesOf: () => ({ price }),
    act: ({ matId }, values) =>
      adminSetMaterialRate({ materialId: matId, newPricePerUnitMnt: values.price }).then(stop),
    tookEffect: (_before, after, values) => after.rate?.pricePerUnitMnt === values.price,
    done: () => t('Ханш шинэчлэгдлээ'),
    failed: 'Ханш шинэчлэхэд алдаа гарлаа.',
  });

  // Also ends the editing of a change whose response was lost.
  if (editing && dialog.row?.rate?.pricePerUnitMnt === price) setEditing(undefined);

  const start = useStable(({ matId, rate }: PricedMaterial) => {
    page.clear();
    setEditing({ matId, text: String(rate?.pricePerUnitMnt ?? '') });
  });

  const type = useStable(({ matId }: PricedMaterial, text: string) => setEditing({ matId, text }));

  /** Whether the row's price is the stored one, which it may not be during or after a slow write. */
  const isCurrent = ({ matId }: PricedMaterial) =>
    list.confirmed && !materialWrites.saves().has(matId) && !materialWrites.isStale(matId);

  const submit = useStable((material: PricedMaterial) => {
    if (!Number.isSafeInteger(price) || price <= 0) {
      page.show(t('Ханш эерэг бүхэл тоо байх ёстой.'));
      setEditing((current) => current && { ...current, refused: true });
    } else if (isCurrent(material) && price === material.rate?.pricePerUnitMnt) {
      stop();
    } else {
      dialog.open(material);
    }
  });

  return { editing, start, type, submit, stop, dialog };
}

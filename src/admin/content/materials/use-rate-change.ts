import { useState } from 'react';

import { useRecordDialog, type PageError } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';

import { adminSetMaterialRate } from './calls';
import { idOf } from './material-rules';
import type { MaterialList } from './queries';
import type { PricedMaterial } from './records';

/** Typing a new price in a material's row, and confirming it. One row is edited at a time. */
export function useRateChange(list: MaterialList, page: PageError) {
  const t = useT();
  const [editing, setEditing] = useState<{ matId: string; text: string; refused?: boolean }>();
  const price = Number(editing?.text ?? '');
  const stop = useStable(() => setEditing(undefined));

  const dialog = useRecordDialog({
    list,
    idOf,
    page,
    blank: { price },
    act: ({ matId }, values) =>
      adminSetMaterialRate({ materialId: matId, newPricePerUnitMnt: values.price }).then(stop),
    done: t('Ханш шинэчлэгдлээ'),
    failed: 'Ханш шинэчлэхэд алдаа гарлаа.',
  });

  const start = useStable(({ matId, rate }: PricedMaterial) => {
    page.clear();
    setEditing({ matId, text: String(rate?.pricePerUnitMnt ?? '') });
  });

  const type = useStable(({ matId }: PricedMaterial, text: string) => setEditing({ matId, text }));

  const submit = useStable((material: PricedMaterial) => {
    if (!Number.isSafeInteger(price) || price <= 0) {
      page.show(t('Ханш эерэг бүхэл тоо байх ёстой.'));
      setEditing((current) => current && { ...current, refused: true });
    } else if (list.confirmed && price === material.rate?.pricePerUnitMnt) {
      stop();
    } else {
      void dialog.open(material);
    }
  });

  return { editing, start, type, submit, stop, dialog };
}

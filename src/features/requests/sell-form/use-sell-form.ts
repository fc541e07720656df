import { useRef, useState } from 'react';

import type { LocalFile } from '@/core/device/local-file';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useToast } from '@/design-system';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { createSellRequest } from '@/domain/orders/calls';
import { uploadSellPhoto } from '@/domain/orders/photos';

import { useRequestForm } from '../form/use-request-form';
import { emptyRow, materialsToSell, type SellRow } from './sell-rows';

/** The state of the sell form, and what each input does to it. */
export function useSellForm() {
  const t = useT();
  const toast = useToast();
  const { go } = useNav();
  const { materials: catalog, byId, rates, error, retry } = useMaterialMap();
  const [rows, setRows] = useState([emptyRow(0)]);
  // Keys are never reused, so that a removed row's upload cannot land on a later row.
  const nextKey = useRef(1);

  const request = useRequestForm({
    role: 'regular',
    listPath: '/user/sell-requests',
    hold: true,
    goods: materialsToSell(rows, rates),
    async send(goods, placement) {
      await createSellRequest({ ...placement, materials: goods });
      toast.success(t('Зарах хүсэлт үүслээ'));
      go('/user');
    },
  });

  function patchRow(key: number, changes: Partial<SellRow>) {
    setRows((current) => current.map((row) => (row.key === key ? { ...row, ...changes } : row)));
  }

  async function uploadPhoto({ key, materialId }: SellRow, file: LocalFile) {
    patchRow(key, { uploading: file.uri });
    try {
      const photoPath = await uploadSellPhoto(file, materialId || 'mat');
      patchRow(key, { photoPath, photoPreview: file.uri });
    } finally {
      patchRow(key, { uploading: undefined });
    }
  }

  return {
    ...request,
    catalog,
    catalogFailed: error !== null && catalog.length === 0,
    retryCatalog: retry,
    rates,
    rows,
    patchRow,

    addRow() {
      const row = emptyRow(nextKey.current++);
      setRows((current) => [...current, row]);
    },

    removeRow(key: number) {
      setRows((current) =>
        current.length > 1 ? current.filter((row) => row.key !== key) : current,
      );
    },

    pickMaterial(key: number, materialId: string) {
      patchRow(key, { materialId, unit: byId.get(materialId)?.unit || 'kg' });
    },

    pickRowPhoto: (row: SellRow) => request.pickPhoto((file) => uploadPhoto(row, file)),
  };
}

export type SellForm = ReturnType<typeof useSellForm>;

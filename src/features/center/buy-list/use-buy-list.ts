import { useState } from 'react';

import { combineReads, isAnswered } from '@/core/backend/live';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { setCenterBuyList } from '@/domain/centers/calls';
import { useCurrentRates } from '@/domain/materials/queries';

import {
  buyListOf,
  isFullyPriced,
  buyListSelection,
  type BuyListSelection,
  type BuyListChoice,
} from './selection';

/** The buy list, saved whole. It follows the profile until its first change. */
export function useBuyList() {
  const t = useT();
  const toast = useToast();
  const { profile: account, ...accountRead } = useUserProfile();
  const { materials, rates, ...catalogueRead } = useCurrentRates();
  const [edited, setEdited] = useState<BuyListSelection | null>(null);

  const current = edited ?? buyListSelection(account?.profile.buyList);
  // A save replaces the stored list, so there is no selection until both of its sources are in.
  const selection = isAnswered(accountRead) && materials.length > 0 ? current : null;
  const { loading, error: loadError, confirmed, retry } = combineReads(accountRead, catalogueRead);

  const saving = useAction(
    async () => {
      if (!selection) return;
      if (!isFullyPriced(selection, materials))
        throw new Error('Сонгосон материал бүрт үнэ оруулна уу.');
      await setCenterBuyList({ buyList: buyListOf(selection, materials) });
      toast.success(t('Дахиврын ханш хадгалагдлаа'));
    },
    'Хадгалахад алдаа гарлаа.',
    { hold: true },
  );

  return {
    materials,
    rates,
    selection,
    loading: !selection && loading,
    loadError,
    retry,
    saving,
    // A cached catalogue may lack materials, and the save would drop their prices.
    canSave: confirmed && selection !== null && isFullyPriced(selection, materials),
    choose: (materialId: string, choice: BuyListChoice) =>
      setEdited(new Map(current).set(materialId, choice)),
  };
}

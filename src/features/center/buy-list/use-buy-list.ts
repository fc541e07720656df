import { combineReads, isAnswered } from '@/core/backend/live';
import type { BuyListEntry } from '@/core/identity/account';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useEdits } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { setCenterBuyList } from '@/domain/centers/calls';
import { useCurrentRates } from '@/domain/materials/queries';

import { buyListOf, choicesOf, isFullyPriced, withRow, type BuyListChoice } from './selection';

const formOf = (buyList?: BuyListEntry[]) => ({ choices: choicesOf(buyList) });

/** The buy list, saved whole. What is not changed here follows the profile. */
export function useBuyList() {
  const t = useT();
  const toast = useToast();
  const { profile: account, ...accountRead } = useUserProfile();
  const { materials, rates, ...catalogueRead } = useCurrentRates();
  const { values, set, restart } = useEdits(account?.profile.buyList, formOf);

  // A save replaces the stored list, so there is no selection until both of its sources are in.
  const selection = isAnswered(accountRead) && materials.length > 0 ? values.choices : null;
  const { loading, error: loadError, confirmed, retry } = combineReads(accountRead, catalogueRead);

  const saving = useAction(
    async () => {
      if (!selection) return;
      if (!isFullyPriced(selection, materials))
        throw new Error('Сонгосон материал бүрт үнэ оруулна уу.');
      await setCenterBuyList({ buyList: buyListOf(selection, materials) });
      restart(values);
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
    choose: (choice: BuyListChoice) =>
      set(({ choices }) => ({ choices: withRow(choices, choice) })),
  };
}

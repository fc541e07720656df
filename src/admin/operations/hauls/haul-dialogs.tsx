import { Text } from 'react-native';

import { ReasonDialog, TEXT, type ReasonDialogState } from '@/admin/kit';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle } from '@/design-system';
import type { PickupOrder } from '@/domain/orders/records';

import { haulFeeOf } from './haul-rules';

type HaulDialogsProps = Record<'refund' | 'decline', ReasonDialogState<PickupOrder>>;

/** The texts of declining have no English. */
export function HaulDialogs({ refund, decline }: HaulDialogsProps) {
  const t = useT();

  return (
    <>
      <ReasonDialog
        dialog={refund}
        icon={IconAlertTriangle}
        title={t('Хог ачуулах төлбөр буцаах')}
        body={(haul) => (
          <Summary
            haul={haul}
            consequence={t(
              'Захиалгыг буцаасан гэж тэмдэглэнэ (бодит мөнгийг byl-ээр гадуур шилжүүлнэ). Дууссан захиалгыг буцаах боломжгүй.',
            )}
          />
        )}
        placeholder={t('Тэмдэглэл (заавал биш)…')}
        confirmLabel={t('Буцаалт хийх')}
        busyLabel={t('Буцааж байна…')}
      />

      <ReasonDialog
        dialog={decline}
        icon={IconAlertTriangle}
        title="Буцаалтаас татгалзах"
        body={(haul) => (
          <Summary
            haul={haul}
            consequence="Татгалзсан шалтгааныг хэрэглэгч мэдэгдлээр хүлээн авна."
          />
        )}
        placeholder="Татгалзсан шалтгаан (заавал)…"
        confirmLabel={t('Татгалзах')}
        busyLabel={t('Илгээж байна…')}
      />
    </>
  );
}

/** Plain text, so that asterisks in a member's name are not taken for bold markup. */
function Summary({ haul, consequence }: { haul: PickupOrder; consequence: string }) {
  const t = useT();

  return (
    <Text style={TEXT.prose}>
      {`${haul.requesterName || t('Иргэн')} · ${fmtMnt(haulFeeOf(haul))}. ${consequence}`}
    </Text>
  );
}

import { Text } from 'react-native';

import { AdminInput, ConfirmModal, ReasonDialog, TEXT } from '@/admin/kit';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle, IconWallet } from '@/design-system';

import { grossMnt, netMnt } from './payout-rules';
import type { Payout } from './records';
import type { usePayoutDialogs } from './use-payout-dialogs';

type PayoutDialogsProps = Pick<ReturnType<typeof usePayoutDialogs>, 'transfer' | 'failure'>;

/** The bodies are elements, so that asterisks in a member's name are not taken for bold markup. */
export function PayoutDialogs({ transfer, failure }: PayoutDialogsProps) {
  const t = useT();

  return (
    <>
      <ConfirmModal
        {...transfer.modal}
        icon={IconWallet}
        title={t('Төлбөр шилжүүлсэн гэж тэмдэглэх')}
        body={transfer.row ? <TransferSummary payout={transfer.row} /> : null}
        confirmLabel={t('Баталгаажуулах')}
        busyLabel={t('Хадгалж байна…')}
      >
        <AdminInput
          placeholder={t('Банкны лавлагаа (заавал биш)')}
          {...transfer.bind('reference')}
        />
        <AdminInput
          multiline
          placeholder={t('Тэмдэглэл (заавал биш)…')}
          {...transfer.bind('note')}
        />
      </ConfirmModal>

      <ReasonDialog
        dialog={failure}
        cancels
        icon={IconAlertTriangle}
        title={t('Төлбөрийг амжилтгүй болгох')}
        body={({ userName }) => (
          <Text style={TEXT.prose}>
            {userName}
            {t(
              '-ийн төлбөрийг амжилтгүй гэж тэмдэглэнэ. Үлдэгдэл хэвээр үлдэж, дараагийн долоо хоногт дахин тайлагнагдана.',
            )}
          </Text>
        )}
        placeholder={t('Шалтгаан (заавал)…')}
        confirmLabel={t('Амжилтгүй болгох')}
        busyLabel={t('Илгээж байна…')}
      />
    </>
  );
}

function TransferSummary({ payout }: { payout: Payout }) {
  const t = useT();
  const amounts = `${fmtMnt(grossMnt(payout))} (${t('цэвэр')} ${fmtMnt(netMnt(payout))})`;

  return (
    <Text style={TEXT.prose}>
      {`${payout.userName} · ${amounts}. `}
      {t('Банкны шилжүүлгийг гүйцэтгэснийг баталгаажуулна. Хэрэглэгчийн үлдэгдлээс хасагдана.')}
    </Text>
  );
}

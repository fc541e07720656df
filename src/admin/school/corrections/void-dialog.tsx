import { Text } from 'react-native';

import { AdminField, AdminInput, ConfirmModal, TEXT, type ReasonDialogState } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconAlertTriangle } from '@/design-system';
import type { ChildHandin } from '@/domain/school/records';

export function VoidDialog({
  dialog: { row, modal, bind },
}: {
  dialog: ReasonDialogState<ChildHandin>;
}) {
  const t = useT();
  if (!row) return null;

  const summary = dotted(
    row.childName || t('Нэргүй'),
    fmtMntTight(row.totalAmountMnt),
    `${row.points} ${t('оноо')}`,
  );

  return (
    <ConfirmModal
      {...modal}
      cancels
      icon={IconAlertTriangle}
      title={t('Тушаалтыг хүчингүй болгох уу?')}
      body={
        <>
          <Text style={TEXT.rowTitle}>{summary}</Text>
          <Text style={TEXT.prose}>
            {t(
              'Сурагчаас бэлнээр өгсөн дүн ба олгосон оноо хоёулаа хураагдана. Ажлын хуримтлал, кассын тооцоо ч буурна. Сурагчид мэдэгдэл явна.',
            )}
          </Text>
        </>
      }
      confirmTone="red"
      confirmLabel={t('Хүчингүй болгох')}
      busyLabel={t('Түр хүлээнэ үү…')}
    >
      <AdminField label={`${t('Шалтгаан')} *`}>
        <AdminInput placeholder={t('Жишээ: буруу сурагч уншигдсан')} {...bind('reason')} />
      </AdminField>
    </ConfirmModal>
  );
}

import { ConfirmModal, type RecordDialog } from '@/admin/kit';
import { fmtMntTight } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { IconTag } from '@/design-system';

import type { PricedMaterial } from './records';

export function RateDialog({
  dialog,
}: {
  dialog: RecordDialog<PricedMaterial, { price: number }>;
}) {
  const t = useT();
  const { row: material, values, modal } = dialog;
  if (!material) return null;

  const change = `${material.name}: ${fmtMntTight(values.price)}/${formatUnit(material.unit)}`;
  const effect = t(
    'Энэ нь шинэ захиалгуудад хэрэглэгдэнэ. Одоо идэвхтэй захиалгууд хуучин ханшаар үнэлэгдэнэ.',
  );

  return (
    <ConfirmModal
      {...modal}
      icon={IconTag}
      title={t('Ханш шинэчлэх үү?')}
      body={`${change}. ${effect}`}
      confirmLabel={t('Шинэчлэх')}
      busyLabel={t('Шинэчилж байна…')}
    />
  );
}

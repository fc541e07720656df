import { ACard, AdminBtn, ButtonRow, ListRow, TogglePill } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { childItemAsMaterial, priceLabel } from '@/domain/school/items';
import type { ChildItem } from '@/domain/school/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { SummaryLine } from '../summary-line';

interface SpecialItemCardProps {
  item: ChildItem;
  /** The position in the list, which varies the tile's tint. */
  index: number;
  onEdit: () => void;
  onDeactivate: () => void;
}

export function SpecialItemCard({ item, index, onEdit, onDeactivate }: SpecialItemCardProps) {
  const t = useT();

  return (
    <ACard pad={0} role="group" aria-label={item.name}>
      <ListRow>
        <SummaryLine
          art={<MaterialIcon material={childItemAsMaterial(item)} index={index} size={32} />}
          title={item.name}
          details={[priceLabel(item), item.note]}
        >
          <TogglePill on={item.active} onLabel={t('Идэвхтэй')} offLabel={t('Идэвхгүй')} />
        </SummaryLine>
        <ButtonRow>
          <AdminBtn tone="ghost" size="sm" onPress={onEdit}>
            {t('Засах')}
          </AdminBtn>
          {item.active ? (
            <AdminBtn tone="red" size="sm" onPress={onDeactivate}>
              {t('Идэвхгүй болгох')}
            </AdminBtn>
          ) : null}
        </ButtonRow>
      </ListRow>
    </ACard>
  );
}

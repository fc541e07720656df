import { memo } from 'react';

import { EditorRow, FlagSwitch, type RowHandlers } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { fmtMntAfter } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { IconPackage } from '@/design-system';
import type { Product } from '@/domain/shop/records';

interface ProductRowProps extends RowHandlers<Product> {
  product: Product;
  categoryName: string | undefined;
}

export const ProductRow = memo(function ProductRow({
  product,
  categoryName = '—',
  onSwitch,
  onEdit,
  onDelete,
}: ProductRowProps) {
  const t = useT();
  const stock = `${t('Нөөц')}: ${product.stock ?? '∞'}`;

  return (
    <EditorRow
      icon={IconPackage}
      imageUrl={product.imageUrls[0]}
      title={product.name}
      meta={dotted(categoryName, fmtMntAfter(product.priceMnt), stock)}
      onEdit={() => onEdit(product)}
      onDelete={() => onDelete(product)}
    >
      <FlagSwitch flag="active" on={product.active} onPress={() => onSwitch(product)} />
    </EditorRow>
  );
});

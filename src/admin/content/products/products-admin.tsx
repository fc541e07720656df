import { useCallback } from 'react';

import {
  DeleteDialog,
  EditorScreen,
  figure,
  readMessage,
  useMatches,
  useSearch,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';
import type { Product, ProductCategory } from '@/domain/shop/records';

import { CategoriesSection } from './categories-section';
import { ProductForm } from './product-form';
import { ProductRow } from './product-row';
import { searchTexts } from './product-rules';
import { useCategoryEditor } from './use-category-editor';
import { useProductEditor } from './use-product-editor';

const categoryName = (product: Product, categories: readonly ProductCategory[]) =>
  categories.find(({ categoryId }) => categoryId === product.categoryId)?.name;

/** The shop's catalogue: its products, and below them their categories. */
export function ProductsAdmin() {
  const t = useT();
  const editor = useProductEditor();
  const { switching, removal } = editor;
  const categoryEditor = useCategoryEditor(editor.page);
  const { rows: categories, ...categoryRead } = categoryEditor.list;

  const search = useSearch(t('Нэр, ангилал, ID-аар хайх…'));
  const textsOf = useCallback(
    (product: Product) => searchTexts(product, categoryName(product, categories)),
    [categories],
  );
  const products = useMatches(editor.list.rows, search, textsOf);

  return (
    <EditorScreen
      title={t('Бараа')}
      subtitle={t('Дэлгүүрт харагдах бараа, ангилал')}
      search={search}
      editor={editor}
      header={
        <>
          {editor.list.error ? null : <ErrorNote>{readMessage(categoryRead, t)}</ErrorNote>}
          <ProductForm editor={editor} categories={categories} />
        </>
      }
      rows={products}
      renderRow={(product) => (
        <ProductRow
          product={product}
          categoryName={figure(categoryRead, categoryName(product, categories))}
          onSwitch={switching.run}
          onEdit={editor.edit}
          onDelete={removal.open}
        />
      )}
      empty={t('Бараа алга. **+** дарж эхний бараагаа оруулна уу.')}
      noMatch={t('Хайлтад тохирох бараа алга.')}
      footer={<CategoriesSection editor={categoryEditor} />}
    >
      <DeleteDialog
        {...removal.modal}
        title={t('Бараа устгах уу?')}
        name={removal.row?.name}
        consequence={t('барааг бүрмөсөн устгана. Зураг болон мэдээлэл устгагдана.')}
      />
      <DeleteDialog
        {...categoryEditor.removal.modal}
        title={t('Ангилал устгах уу?')}
        name={categoryEditor.removal.row?.name}
        consequence={t('ангиллыг устгана. Энэ ангилалд хамаарах бараа ангилалгүй болно.')}
      />
    </EditorScreen>
  );
}

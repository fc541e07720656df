import { useState } from 'react';

import {
  AdminBtn,
  AdminListScreen,
  DeleteDialog,
  useMatches,
  usePageError,
  useSearch,
} from '@/admin/kit';
import { errorMessage } from '@/core/backend/error-message';
import { spaced } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconAlertTriangle, IconPlus, NoteBlock } from '@/design-system';

import { HistoryModal } from './history-modal';
import { MaterialForm } from './material-form';
import { MaterialRow } from './material-row';
import { idOf, searchTexts } from './material-rules';
import { usePricedMaterials } from './queries';
import { RateDialog } from './rate-dialog';
import type { PricedMaterial } from './records';
import { SharedIconWarning } from './shared-icon-warning';
import { useMaterialActions } from './use-material-actions';
import { useRateChange } from './use-rate-change';
import { VariantsModal } from './variants-modal';

/** The materials, and the platform's price for each. */
export function RateCardEditor() {
  const t = useT();
  const list = usePricedMaterials();
  const page = usePageError();
  const rate = useRateChange(list, page);
  const { editor, sizes } = useMaterialActions(list, page);
  const { removal } = editor;
  const [historyOf, setHistoryOf] = useState<PricedMaterial>();
  const search = useSearch(t('Материал, ангилал, ханшаар хайх…'));
  const shown = useMatches(list.rows, search, searchTexts);

  return (
    <AdminListScreen
      title={t('Ханшийн жагсаалт')}
      subtitle={t('Платформын тогтоосон үнэ · бүх материал')}
      search={search}
      header={
        <>
          <NoteBlock tone="amber" icon={IconAlertTriangle}>
            {t(
              'Ханшийн өөрчлөлт зөвхөн шинэ захиалгуудад үйлчилнэ. Одоо идэвхтэй захиалгууд хуучин ханшаар үнэлэгдэнэ.',
            )}
          </NoteBlock>
          <AdminBtn tone="coral" leadingIcon={IconPlus} onPress={() => editor.openNew()}>
            {t('Материал нэмэх')}
          </AdminBtn>
          <ErrorNote>{page.message}</ErrorNote>
          <SharedIconWarning materials={list.rows} />
        </>
      }
      read={list}
      rows={shown}
      keyOf={idOf}
      renderRow={(material, index) => {
        const editing = rate.editing?.matId === material.matId ? rate.editing : undefined;
        return (
          <MaterialRow
            material={material}
            index={index}
            priceText={editing?.text}
            priceRefused={editing?.refused}
            onRate={rate.start}
            onType={rate.type}
            onSubmit={rate.submit}
            onStop={rate.stop}
            onSizes={sizes.open}
            onHistory={setHistoryOf}
            onEdit={editor.edit}
            onDelete={removal.open}
          />
        );
      }}
      errorText={`${t('Ханш ачаалахад алдаа гарлаа')}: ${t(errorMessage(list.error))}`}
      empty={
        list.rows.length > 0
          ? t('Хайлтад тохирох материал алга.')
          : t('Материал бүртгэгдээгүй байна. Seed script ажиллуулна уу.')
      }
    >
      <RateDialog dialog={rate.dialog} />
      <MaterialForm editor={editor} />
      <VariantsModal dialog={sizes} />
      {historyOf ? (
        <HistoryModal material={historyOf} onClose={() => setHistoryOf(undefined)} />
      ) : null}
      <DeleteDialog
        {...removal.modal}
        title={t('Материал устгах уу?')}
        consequence={spaced(
          removal.row?.name,
          t(
            'материалыг идэвхгүй болгоно. Энэ нь шинэ сонголтуудад харагдахгүй боловч өмнөх захиалгууд хэвээр үлдэнэ.',
          ),
        )}
      />
    </AdminListScreen>
  );
}

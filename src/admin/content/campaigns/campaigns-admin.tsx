import { AdminBtn, AdminListScreen, ConfirmModal, readFailure } from '@/admin/kit';
import { isAnswered } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { ErrorNote, IconBell, IconPlus, NoteBlock } from '@/design-system';

import { CampaignCard } from './campaign-card';
import { CampaignForm } from './campaign-form';
import { CapCard } from './cap-card';
import { useCampaignEditor } from './use-campaign-editor';

/** The promotional push messages that go out on their own schedules, and their daily cap. */
export function CampaignsAdmin() {
  const t = useT();
  const now = useNow();
  const { editor, add, toggle, testing } = useCampaignEditor();
  const { list, form, removal } = editor;
  const empty = list.loading
    ? t('Уншиж байна…')
    : t('Мэдэгдэл алга. Мэдэгдэл нэмэх дарж эхэлнэ үү.');

  return (
    <AdminListScreen
      separate
      title={t('Автомат мэдэгдэл')}
      subtitle={t('Тогтоосон цагт өөрөө илгээгддэг мэдэгдлүүд')}
      // The form's error stands at its head, a screen's height above its Save button.
      scrollTopKey={form ? `${form.key} ${form.failures}` : undefined}
      header={
        <>
          <NoteBlock icon={IconBell}>
            {t(
              'Эдгээр нь үйлдлээс хамааралгүй, мэдэгдэл бүрийн өөрийн хуваарийн дагуу явдаг мэдэгдэл. Бусад бүх мэдэгдэл (захиалга авсан, төлбөр орсон г.м) хэвээрээ. Сонгосон цаг, минутдаа яг очно; нэг утас нэг мэдэгдлийг нэг л удаа авна; нэг мэдэгдэл жагсаалтад нэг мөр болж шинэчлэгдэнэ. Нийтэд илгээхээсээ өмнө Туршиж үзэх-ээр зөвхөн өөрийн утсанд шалгаарай.',
            )}
          </NoteBlock>
          <ErrorNote>{readFailure(list, t)}</ErrorNote>
          <CapCard campaigns={isAnswered(list) ? list.rows : null} />
          {form ? (
            <CampaignForm editor={editor} />
          ) : (
            <AdminBtn tone="coral" leadingIcon={IconPlus} onPress={add}>
              {t('Мэдэгдэл нэмэх')}
            </AdminBtn>
          )}
        </>
      }
      rows={list.rows}
      keyOf={editor.idOf}
      renderRow={(campaign) => (
        <CampaignCard
          campaign={campaign}
          now={now}
          testing={testing.isBusy(campaign)}
          onToggle={toggle}
          onEdit={editor.edit}
          onTest={testing.run}
          onDelete={removal.open}
        />
      )}
      empty={list.error ? null : empty}
    >
      <ConfirmModal
        {...removal.modal}
        title={t('Мэдэгдэл устгах уу?')}
        body={`${removal.row?.title} — ${t('энэ үйлдлийг буцаах боломжгүй.')}`}
        confirmTone="red"
        confirmLabel={t('Устгах')}
        busyLabel={t('Устгаж байна…')}
      />
    </AdminListScreen>
  );
}

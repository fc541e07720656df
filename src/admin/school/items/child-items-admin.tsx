import { AdminBtn, AdminScreen, ConfirmModal } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { HeldGate } from '../held-rows';
import { GuidedCard, SectionTitle } from '../section';
import { ItemForm } from './item-form';
import { isSpecial } from './item-rules';
import { RatesForPupils } from './rates-for-pupils';
import { SpecialItemCard } from './special-item-card';
import { useItemsPage } from './use-items-page';

/** What pupils may hand in, and at what price. */
export function ChildItemsAdmin() {
  const t = useT();
  const { items, read, editor, seed, offersStarterList } = useItemsPage();
  const { form, removal } = editor;
  const specials = items.filter(isSpecial);

  return (
    <AdminScreen title={t('Авах зүйлс')} subtitle={t('Сурагчаас юу, хэдээр авах вэ')}>
      <GuidedCard
        text={t(
          'Энэ жагсаалтыг сурагч аппаасаа хардаг, бүртгэгч тушаалт бүртгэхдээ ашигладаг. Үнийг хүрээгээр өгвөл бүртгэгч бодит төлсөн дүнг оруулна; нэг тоо өгвөл систем өөрөө үржүүлнэ.',
        )}
      >
        {offersStarterList ? (
          <AdminBtn tone="green" disabled={seed.busy} onPress={seed.run}>
            {t('Жишиг жагсаалт нэмэх')}
          </AdminBtn>
        ) : null}
      </GuidedCard>
      <RatesForPupils items={items} itemsRead={read} />

      <SectionTitle
        title={t('Тусгай зүйлс')}
        text={t('Ханшид байхгүй зүйлд л гараар үнэ тавина. Ханшид байгаа бол дээрээс сонгоно уу.')}
      />
      <HeldGate read={read} held={specials.length > 0}>
        {specials.map((item, index) => (
          <SpecialItemCard
            key={item.itemId}
            item={item}
            index={index}
            onEdit={() => editor.edit(item)}
            onDeactivate={() => removal.open(item)}
          />
        ))}
      </HeldGate>
      <AdminBtn tone="ghost" onPress={() => editor.openNew()}>
        {t('Тусгай зүйл нэмэх')}
      </AdminBtn>
      {form ? <ItemForm key={form.key} editor={editor} /> : null}

      <ConfirmModal
        {...removal.modal}
        title={t('Идэвхгүй болгох уу')}
        body={t('Энэ зүйл жагсаалтаас алга болно. Өмнө бүртгэсэн тушаалтууд хэвээр үлдэнэ.')}
        confirmLabel={t('Идэвхгүй болгох')}
      />
    </AdminScreen>
  );
}

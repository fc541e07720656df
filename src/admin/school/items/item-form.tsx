import { AdminField, AdminInput, OptionChips } from '@/admin/kit';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { ErrorNote, HStack } from '@/design-system';
import { childItemAsMaterial } from '@/domain/school/items';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { schoolStyles } from '@/widgets/school/styles';

import { SaveButtons } from '../save-buttons';
import { GuidedCard } from '../section';
import type { ItemEditor } from './use-items-page';

const UNITS = [
  { value: 'pcs', label: 'Ширхэг' },
  { value: 'kg', label: 'Килограмм' },
];

const NUMBER_FIELDS = [
  { name: 'priceMinMnt', label: 'Доод үнэ (₮)', sample: '2000' },
  { name: 'priceMaxMnt', label: 'Дээд үнэ (₮) — тогтмол бол доодтойгоо ижил', sample: '50000' },
  { name: 'order', label: 'Эрэмбэ', sample: '10' },
] as const;

export function ItemForm({ editor }: { editor: ItemEditor }) {
  const t = useT();
  const { form, stored, values, set, bind, submit, cancel } = editor;
  const preview = childItemAsMaterial({ itemId: 'draft', ...stored, ...values });

  return (
    <GuidedCard title={t(form?.isNew ? 'Шинэ тусгай зүйл' : 'Тусгай зүйл засах')}>
      <AdminField label={t('Нэр')}>
        <HStack gap={10}>
          <MaterialIcon material={preview} size={36} />
          {/* The form opens below the list; taking the focus scrolls it into view. */}
          <AdminInput
            autoFocus
            placeholder={t('Жишээ: Эвдэрсэн утас')}
            style={schoolStyles.fill}
            {...bind('name')}
          />
        </HStack>
      </AdminField>
      <AdminField label={t('Нэгж')}>
        <OptionChips options={UNITS} value={values.unit} onChange={(unit) => set({ unit })} />
      </AdminField>
      {NUMBER_FIELDS.map(({ name, label, sample }) => (
        <AdminField key={name} label={t(label)}>
          <AdminInput keyboardType="number-pad" placeholder={sample} {...bind(name, digitsOf)} />
        </AdminField>
      ))}
      <AdminField label={t('Тайлбар (заавал биш)')}>
        <AdminInput placeholder={t('Жишээ: дэлгэц хагарсан ч болно')} {...bind('note')} />
      </AdminField>
      <ErrorNote>{form?.error}</ErrorNote>
      <SaveButtons saveDisabled={form?.running !== null} onSave={submit} onCancel={cancel} />
    </GuidedCard>
  );
}

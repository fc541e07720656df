import { useState } from 'react';

import {
  AdminField,
  AdminInput,
  ConfirmModal,
  ModalError,
  OptionChips,
  type Editor,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconPlus } from '@/design-system';

import { IconPicker } from './icon-picker';
import { UNITS, type MaterialDraft } from './material-rules';
import type { PricedMaterial } from './records';

/** The dialog that creates or edits a material. Its icon search outlasts each opening. */
export function MaterialForm({ editor }: { editor: Editor<PricedMaterial, MaterialDraft> }) {
  const t = useT();
  const [iconQuery, setIconQuery] = useState('');
  const { form, values, set, bind, submit, cancel } = editor;
  if (!form) return null;

  return (
    <ConfirmModal
      open
      icon={IconPlus}
      title={form.isNew ? t('Шинэ материал нэмэх') : t('Материал засах')}
      confirmLabel={form.isNew ? t('Нэмэх') : t('Хадгалах')}
      busy={form.running !== null}
      busyLabel={t('Хадгалж байна…')}
      onConfirm={submit}
      onClose={cancel}
    >
      <AdminField label={t('Нэр')}>
        <AdminInput autoFocus placeholder={t('ж: Хуванцар сав')} {...bind('name')} />
      </AdminField>
      <AdminField label={t('Нэгж')}>
        <OptionChips options={UNITS} value={values.unit} onChange={(unit) => set({ unit })} />
      </AdminField>
      <AdminField label={t('Ангилал (заавал биш)')}>
        <AdminInput placeholder={t('ж: Хуванцар')} {...bind('category')} />
      </AdminField>
      <IconPicker
        material={{ ...values, matId: form.id }}
        onChange={(icon) => set({ icon })}
        query={iconQuery}
        onQuery={setIconQuery}
      />
      <ModalError>{form.error}</ModalError>
    </ConfirmModal>
  );
}

import { View } from 'react-native';

import { AdminInput, ConfirmModal, Field, OptionChips } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { IconShieldCheck, PhoneRow } from '@/design-system';

import type { UserActions } from './use-user-actions';
import { EDITABLE_TYPES } from './user-forms';

const TYPE_OPTIONS = EDITABLE_TYPES.map((value) => ({ value, label: userTypeLabel(value) }));

export function EditDialog({ dialog }: { dialog: UserActions['edit'] }) {
  const t = useT();
  const { modal, values, bind, set } = dialog;

  return (
    <ConfirmModal
      {...modal}
      icon={IconShieldCheck}
      title={t('Хэрэглэгч засах')}
      confirmLabel={t('Хадгалах')}
      busyLabel={t('Хадгалж байна…')}
    >
      <View>
        <Field label={t('Нэр')}>
          <AdminInput placeholder={t('Нэр')} {...bind('name')} />
        </Field>
        <Field label={t('Утас')}>
          <PhoneRow>
            <AdminInput
              keyboardType="number-pad"
              placeholder="99XXXXXX"
              {...bind('phone', cleanPhoneInput)}
            />
          </PhoneRow>
        </Field>
        <Field label={t('И-мэйл')}>
          <AdminInput
            keyboardType="email-address"
            autoCapitalize="none"
            placeholder={t('И-мэйл')}
            {...bind('email')}
          />
        </Field>
        <Field label={t('Төрөл')}>
          <OptionChips
            options={TYPE_OPTIONS}
            value={values.type}
            onChange={(type) => set({ type })}
          />
        </Field>
      </View>
    </ConfirmModal>
  );
}

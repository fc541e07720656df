import { StyleSheet, Text } from 'react-native';

import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { IconEdit, IconMail, IconPhone, IconUser, PhoneRow, Tap, TextField } from '@/design-system';
import { TYPE } from '@/design-system/theme';
import { MAX_NAME_LENGTH } from '@/domain/account/display-name';
import { realEmail } from '@/domain/account/real-email';

import { RowsSection } from '../rows-section';
import type { DetailsProps } from './details-props';
import { AddressRow, FieldRow } from './field-row';
import { formFrom } from './profile-form';

/** The name and contacts of whoever holds the account. */
export function PersonalDetails({ account, editor, accent }: DetailsProps) {
  const t = useT();
  const { editing, form, errorOf, change } = editor;
  const stored = formFrom(account);
  const isBusiness = account.type === 'org' || account.type === 'center';

  const refillIfEmpty = (field: 'email' | 'phone') => {
    if (!form[field]) change({ [field]: stored[field] });
  };

  return (
    <RowsSection
      title={t('Миний мэдээлэл')}
      action={editing ? null : <EditButton color={accent.fg} onPress={editor.startEdit} />}
    >
      <FieldRow
        icon={IconUser}
        label={t('Нэр')}
        value={stored.displayName}
        editing={editing}
        {...errorOf('displayName')}
      >
        <TextField
          label={t('Нэр')}
          maxLength={MAX_NAME_LENGTH}
          value={form.displayName}
          onChangeText={(displayName) => change({ displayName })}
        />
      </FieldRow>

      {account.username ? (
        <FieldRow icon={IconUser} label={t('Нэвтрэх нэр')} value={account.username} />
      ) : null}

      <FieldRow
        icon={IconMail}
        label={t('И-мэйл')}
        value={realEmail(stored.email)}
        editing={editing}
        {...errorOf('email')}
      >
        <TextField
          label={t('И-мэйл')}
          keyboardType="email-address"
          autoCapitalize="none"
          maxLength={200}
          placeholder="name@example.com"
          value={realEmail(form.email)}
          onChangeText={(text) => change({ email: text.trim() })}
          onBlur={() => refillIfEmpty('email')}
        />
      </FieldRow>

      <FieldRow
        icon={IconPhone}
        label={t('Утасны дугаар')}
        value={account.phone ? `+976 ${stored.phone}` : ''}
        editing={editing}
        {...errorOf('phone')}
      >
        <PhoneRow>
          <TextField
            label={t('Утасны дугаар')}
            keyboardType="number-pad"
            placeholder="99XXXXXX"
            value={form.phone}
            onChangeText={(text) => change({ phone: cleanPhoneInput(text) })}
            onBlur={() => refillIfEmpty('phone')}
          />
        </PhoneRow>
      </FieldRow>

      {isBusiness ? null : (
        <AddressRow label={t('Хаяг')} address={account.profile.personalAddress} />
      )}
    </RowsSection>
  );
}

function EditButton({ color, onPress }: { color: string; onPress: () => void }) {
  const t = useT();

  return (
    <Tap hitSlop={12} pressedOpacity={0.6} onPress={onPress} style={styles.edit}>
      <IconEdit size={14} color={color} />
      <Text style={[TYPE.strongSm, { color }]}>{t('Засах')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  edit: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});

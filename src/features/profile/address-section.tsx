import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  ErrorNote,
  FormButtons,
  HStack,
  IconBadge,
  IconMapPin,
  SecondaryButton,
} from '@/design-system';
import { RADIUS, TYPE, useRoleAccent } from '@/design-system/theme';
import { setMainAddress, setPersonalAddress } from '@/domain/addresses/calls';
import type { AddressKind } from '@/domain/addresses/owners';
import { editableAddress, type PickedAddress } from '@/domain/addresses/picked-address';
import { useMyAddress } from '@/domain/addresses/queries';
import { AddressPicker } from '@/widgets/address/address-picker';
import { useAddressForm } from '@/widgets/address/use-address-form';

/** One of the account's two saved addresses, edited in place. It goes into a card. */
export function AddressSection({ kind }: { kind: AddressKind }) {
  const t = useT();
  const accent = useRoleAccent();
  const { address, personalAddress, loaded, error } = useMyAddress();
  const [editing, setEditing] = useState(false);
  const saved = kind === 'personal' ? personalAddress : address;
  const unknown = error ? t('Уншихад алдаа гарлаа. Дахин оролдоно уу.') : t('Уншиж байна…');

  return (
    <View style={styles.section}>
      <HStack gap={12}>
        <IconBadge icon={IconMapPin} size={40} radius={RADIUS.md} accent={accent} />
        <View style={styles.lines}>
          <Text accessibilityRole="header" style={TYPE.headingSm}>
            {kind === 'personal' ? t('Хувийн хаяг') : t('Ажлын хаяг')}
          </Text>
          {editing ? null : (
            <Text numberOfLines={1} style={TYPE.caption}>
              {loaded ? saved?.formatted || t('Бүртгээгүй байна') : unknown}
            </Text>
          )}
        </View>
        {loaded && !editing ? (
          <SecondaryButton size="sm" onPress={() => setEditing(true)} style={styles.edit}>
            {saved ? t('Засах') : t('Хаяг нэмэх')}
          </SecondaryButton>
        ) : null}
      </HStack>
      {editing ? (
        <AddressEditor
          kind={kind}
          saved={editableAddress(saved)}
          accent={accent.fg}
          onClose={() => setEditing(false)}
        />
      ) : null}
    </View>
  );
}

interface AddressEditorProps {
  kind: AddressKind;
  saved: PickedAddress | null;
  accent: string;
  onClose: () => void;
}

function AddressEditor({ kind, saved, accent, onClose }: AddressEditorProps) {
  const t = useT();
  const send = kind === 'personal' ? setPersonalAddress : setMainAddress;
  const form = useAddressForm(saved, send, onClose);

  return (
    <>
      <AddressPicker
        value={form.value}
        onChange={form.setValue}
        areaNote={t('Хадгалахын тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.')}
      />
      <ErrorNote>{form.error}</ErrorNote>
      <FormButtons
        size="md"
        accent={accent}
        busy={form.busy}
        busyLabel={t('Хадгалж байна…')}
        disabled={!form.complete}
        onCancel={onClose}
        onSubmit={form.save}
      >
        {t('Хадгалах')}
      </FormButtons>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  lines: { flex: 1, gap: 2 },
  edit: { width: 'auto', paddingHorizontal: 12, borderRadius: RADIUS.md },
});

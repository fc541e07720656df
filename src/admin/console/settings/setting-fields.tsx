import { StyleSheet, Text, View } from 'react-native';

import { AdminInput, OptionChips, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack, Toggle } from '@/design-system';
import { SP, TONES } from '@/design-system/theme';
import { FULL_PLANS } from '@/domain/platform/plans';
import { AddressPicker } from '@/widgets/address/address-picker';

import { FieldFrame } from './field-frame';
import { placeOf, planOptionLabel, type InputValue, type SettingRow } from './setting-rows';
import { formatValue, unitSuffix } from './setting-units';

interface FieldProps<Kind extends SettingRow['kind'] = SettingRow['kind']> {
  row: Extract<SettingRow, { kind: Kind }>;
  onChange: (value: InputValue) => void;
}

/** The control that suits a row. */
export function RowField({ row, onChange }: FieldProps) {
  switch (row.kind) {
    case 'number':
    case 'text':
      return <SettingField row={row} onChange={onChange} />;
    case 'switch':
      return <ToggleField row={row} onChange={onChange} />;
    case 'plan':
      return <ChipSelectField row={row} onChange={onChange} />;
    case 'place':
      return <PlaceField row={row} onChange={onChange} />;
  }
}

function SettingField({ row, onChange }: FieldProps<'number' | 'text'>) {
  const t = useT();
  const label = t(row.label);
  const number = row.kind === 'number' ? row : undefined;
  const suffix = number && unitSuffix(number.unit, t);
  const current =
    row.kind === 'number' ? formatValue(row.current, row.unit, t) : row.current.trim();

  return (
    <FieldFrame label={label} hint={t(row.hint)} current={current} isDefault={number?.isDefault}>
      <HStack gap={SP.sm}>
        <AdminInput
          label={label}
          value={row.value}
          onChangeText={onChange}
          placeholder={t(number ? 'Шинэ утга' : 'Шинэ утга оруулах')}
          keyboardType={number ? 'numeric' : 'default'}
          invalid={number?.error !== undefined}
          style={styles.wide}
        />
        {suffix ? <Text style={TEXT.prose}>{suffix}</Text> : null}
      </HStack>
      {number?.error ? (
        <Text role="alert" style={TEXT.error}>
          {t(number.error)}
        </Text>
      ) : null}
    </FieldFrame>
  );
}

function ToggleField({ row, onChange }: FieldProps<'switch'>) {
  const t = useT();

  return (
    <View style={styles.toggle}>
      <HStack gap={SP.md}>
        <Text style={[TEXT.rowTitle, styles.wide]}>{t(row.label)}</Text>
        <Toggle
          label={t(row.label)}
          on={row.value}
          accent={TONES.blue}
          onPress={() => onChange(!row.value)}
        />
      </HStack>
      <Text style={TEXT.hint}>{t(row.hint)}</Text>
    </View>
  );
}

const PLAN_OPTIONS = [
  { value: '', label: 'Хэвээр үлдээх' },
  ...FULL_PLANS.map((value) => ({ value, label: planOptionLabel(value) })),
];

function ChipSelectField({ row, onChange }: FieldProps<'plan'>) {
  const t = useT();

  return (
    <FieldFrame label={t(row.label)} hint={t(row.hint)} current={t(planOptionLabel(row.current))}>
      <OptionChips options={PLAN_OPTIONS} value={row.value} onChange={onChange} />
    </FieldFrame>
  );
}

function PlaceField({ row, onChange }: FieldProps<'place'>) {
  const t = useT();

  return (
    <FieldFrame label={t(row.label)} hint={t(row.hint)} current={row.current}>
      <AddressPicker
        hideArea
        hideDetail
        value={row.value}
        onChange={(picked) => onChange(picked && placeOf(picked))}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  wide: { flex: 1, minWidth: 0 },
  toggle: { gap: SP.xs },
});

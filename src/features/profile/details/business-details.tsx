import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconClock, SelectField, TextField, Toggle } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';
import { useCurrentRates } from '@/domain/materials/queries';
import { choosable } from '@/domain/materials/records';
import { districtName } from '@/domain/platform/geography';
import { WeekHoursTable } from '@/widgets/hours/week-hours-table';

import { RowsSection } from '../rows-section';
import type { DetailsProps } from './details-props';
import { AddressRow, LabelledRow, FieldRow } from './field-row';
import { WeekHoursEditor } from './week-hours-editor';

/** The card of an organisation. */
export function OrgDetails(props: DetailsProps) {
  const t = useT();
  const { profile } = props.account;

  return (
    <RowsSection title={t('Байгууллагын мэдээлэл')}>
      <NameRow {...props} field="orgName" label={t('Байгууллагын нэр')} />
      <FieldRow label={t('Бүртгэлийн дугаар')} value={profile.registrationNumber} />
      <AddressRow label={t('Үндсэн хаяг')} address={profile.address} />
    </RowsSection>
  );
}

/** The card of a buying point: what the directory shows of it. */
export function CenterDetails(props: DetailsProps) {
  const t = useT();
  const { profile } = props.account;

  return (
    <RowsSection title={t('Цэгийн мэдээлэл')}>
      <NameRow {...props} field="centerName" label={t('Цэгийн нэр')} />
      <FieldRow label={t('Бүртгэлийн дугаар')} value={profile.registrationNumber} />
      <AddressRow label={t('Үндсэн хаяг')} address={profile.address} />
      <FieldRow label={t('Дүүрэг')} value={t(districtName(profile.address?.district))} />
      <MaterialsRow {...props} />
      <WalkInsRow {...props} />
      <HoursRow {...props} />
    </RowsSection>
  );
}

interface NameRowProps extends DetailsProps {
  field: 'orgName' | 'centerName';
  label: string;
}

function NameRow({ editor: { editing, form, errorOf, change }, field, label }: NameRowProps) {
  return (
    <FieldRow label={label} value={form[field]} editing={editing} {...errorOf(field)}>
      <TextField
        label={label}
        maxLength={100}
        value={form[field]}
        onChangeText={(name) => change({ [field]: name })}
      />
    </FieldRow>
  );
}

function MaterialsRow({ editor: { editing, form, change }, accent }: DetailsProps) {
  const t = useT();
  const { materials, known } = useCurrentRates();
  const label = t('Хүлээн авдаг материал');
  const isAccepted = (matId: string) => form.acceptedMaterials.includes(matId);
  const accepted = materials.filter(({ matId }) => isAccepted(matId)).map(({ name }) => name);
  const options = choosable(materials, isAccepted);

  return (
    <FieldRow label={label} value={known ? accepted.join(', ') : '…'} editing={editing}>
      <SelectField
        multiple
        title={label}
        emptyLabel={t('Материал сонгох')}
        countNoun={t('материал')}
        accent={accent.fg}
        disabled={options.length === 0}
        options={options.map(({ matId, name }) => ({ id: matId, label: name }))}
        value={form.acceptedMaterials}
        onChange={(acceptedMaterials) => change({ acceptedMaterials })}
      />
    </FieldRow>
  );
}

function WalkInsRow({ editor: { editing, form, change }, accent }: DetailsProps) {
  const t = useT();
  const label = t('Хүн өөрөө авч ирэх боломжтой');

  return (
    <HStack gap={SP.md} style={styles.walkIns}>
      <Text style={styles.walkInsLabel}>{label}</Text>
      <Toggle
        label={label}
        accent={accent}
        on={form.acceptsWalkIns}
        onPress={editing ? () => change({ acceptsWalkIns: !form.acceptsWalkIns }) : undefined}
      />
    </HStack>
  );
}

function HoursRow({ account, editor: { editing, form, change }, accent }: DetailsProps) {
  const t = useT();

  return (
    <LabelledRow icon={IconClock} label={t('Ажиллах өдөр, цаг')}>
      {editing ? (
        <>
          <WeekHoursEditor
            accent={accent}
            value={form.weekHours}
            onChange={(weekHours) => change({ weekHours })}
          />
          <TextField
            maxLength={80}
            placeholder={t('Нэмэлт тайлбар. Ж: Өдрийн завсарлага 13:00–14:00')}
            value={form.hoursNote}
            onChangeText={(hoursNote) => change({ hoursNote })}
          />
        </>
      ) : (
        <WeekHoursTable
          weekHours={form.weekHours}
          note={form.hoursNote}
          fallback={account.profile.openHours || '—'}
        />
      )}
    </LabelledRow>
  );
}

const styles = StyleSheet.create({
  walkIns: { minHeight: 52, paddingHorizontal: 14 },
  walkInsLabel: { ...TYPE.mediumLg, flex: 1 },
});

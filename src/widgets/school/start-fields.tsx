import { useT } from '@/core/language/use-t';
import { SelectField, TextField } from '@/design-system';
import { AIMAGS, CAPITAL, UB_DISTRICTS } from '@/domain/platform/geography';
import type { School } from '@/domain/school/records';
import type { StartFields } from '@/domain/school/session-start';

const asOption = ({ key, name }: { key: string; name: string }) => ({ id: key, label: name });
const AIMAG_OPTIONS = AIMAGS.map(asOption);
const DISTRICT_OPTIONS = UB_DISTRICTS.map(asOption);

interface PlaceFieldsProps {
  fields: StartFields;
  onChange: (patch: Partial<StartFields>) => void;
  accent: string;
  /** A text input with the look of the form around it. */
  input?: typeof TextField;
}

/** The aimag, the district or soum, and the khoroo of the form that starts a session. */
export function PlaceFields({
  fields,
  onChange,
  accent,
  input: Input = TextField,
}: PlaceFieldsProps) {
  const t = useT();
  const setDistrict = (district: string | null) => onChange({ district: district ?? '' });

  return (
    <>
      <SelectField
        title={t('Аймаг, нийслэл')}
        emptyLabel={t('Сонгох')}
        accent={accent}
        options={AIMAG_OPTIONS}
        value={fields.aimagKey}
        onChange={(key) => onChange({ aimagKey: key ?? CAPITAL.key, district: '', schoolId: null })}
      />
      {fields.aimagKey === CAPITAL.key ? (
        <SelectField
          title={t('Дүүрэг')}
          emptyLabel={t('Дүүрэг сонгох')}
          accent={accent}
          options={DISTRICT_OPTIONS}
          value={fields.district}
          onChange={setDistrict}
        />
      ) : (
        <Input placeholder={t('Сумын нэр')} value={fields.district} onChangeText={setDistrict} />
      )}
      <Input
        placeholder={t('Хороо (заавал биш)')}
        keyboardType="number-pad"
        value={fields.khoroo}
        onChangeText={(khoroo) => onChange({ khoroo })}
      />
    </>
  );
}

interface SchoolSelectProps {
  schools: readonly School[];
  value: string | null;
  onChange: (schoolId: string | null) => void;
  accent: string;
}

/** The choice among registered schools; clearing it means that the name will be typed. */
export function SchoolSelect({ schools, ...select }: SchoolSelectProps) {
  const t = useT();

  return (
    <SelectField
      {...select}
      title={t('Бүртгэлтэй сургууль')}
      emptyLabel={t('Жагсаалтаас сонгох')}
      clearLabel={t('Жагсаалтад байхгүй')}
      options={schools.map(({ schoolId, name }) => ({ id: schoolId, label: name }))}
    />
  );
}

import { useT } from '@/core/language/use-t';
import { SelectField, TextField, type SelectOption } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { useRoleAccent } from '@/design-system/theme';
import type { AreaChoice } from '@/domain/addresses/picked-address';
import { AIMAGS, CAPITAL, khoroosFor, soumsFor, UB_DISTRICTS } from '@/domain/platform/geography';

const AIMAG_OPTIONS = AIMAGS.map(({ key, name }) => ({ id: key, label: name }));
const DISTRICT_OPTIONS = UB_DISTRICTS.map(({ key, name }) => ({
  id: key,
  label: `${name} дүүрэг`,
}));

interface AreaFieldsProps {
  area: AreaChoice;
  /** Receives the parts that change; an undefined part is cleared. */
  onChange: (change: AreaChoice) => void;
}

/** The aimag or the capital, then its soum or its district and khoroo. */
export function AreaFields({ area, onChange }: AreaFieldsProps) {
  const t = useT();

  return (
    <>
      <AreaSelect
        label={t('Аймаг / хот')}
        title={t('Аймаг / хот сонгох')}
        options={AIMAG_OPTIONS}
        value={area.aimagKey}
        onChange={(aimagKey) =>
          onChange({ aimagKey, district: undefined, khoroo: undefined, soum: undefined })
        }
      />
      {area.aimagKey === CAPITAL.key && (
        <>
          <AreaSelect
            label={t('Дүүрэг')}
            title={t('Дүүрэг сонгох')}
            options={DISTRICT_OPTIONS}
            value={area.district}
            onChange={(district) => onChange({ district, khoroo: undefined })}
          />
          <AreaSelect
            label={t('Хороо')}
            title={t('Хороо сонгох')}
            options={khoroosFor(area.district).map((n) => ({ id: `${n}`, label: `${n}-р хороо` }))}
            value={area.khoroo?.toString()}
            onChange={(khoroo) => onChange({ khoroo: khoroo ? Number(khoroo) : undefined })}
            blockedBy={area.district ? undefined : t('Эхлээд дүүргээ сонгоно уу')}
          />
        </>
      )}
      {area.aimagKey && area.aimagKey !== CAPITAL.key ? (
        <AreaSelect
          label={t('Сум')}
          title={t('Сум сонгох')}
          options={soumsFor(area.aimagKey).map((name) => ({ id: name, label: name }))}
          value={area.soum}
          onChange={(soum) => onChange({ soum })}
        />
      ) : null}
    </>
  );
}

/** The building and flat. */
export function DetailField({ area, onChange }: AreaFieldsProps) {
  const t = useT();

  return (
    <LabelledField label={t('Дэлгэрэнгүй хаяг')} aside={t('(заавал биш)')}>
      <TextField
        label={t('Дэлгэрэнгүй хаяг')}
        placeholder={t('Жишээ: 12-р байр, 4 тоот')}
        value={area.detail ?? ''}
        onChangeText={(detail) => onChange({ detail })}
      />
    </LabelledField>
  );
}

interface AreaSelectProps {
  label: string;
  title: string;
  options: SelectOption[];
  value: string | undefined;
  onChange: (id: string | undefined) => void;
  /** Disables the field and says what must be chosen first. */
  blockedBy?: string;
}

function AreaSelect({ label, title, options, value, onChange, blockedBy }: AreaSelectProps) {
  const t = useT();
  const accent = useRoleAccent();

  return (
    <LabelledField label={label}>
      <SelectField
        title={title}
        options={options}
        value={value}
        onChange={(id) => onChange(id ?? undefined)}
        emptyLabel={blockedBy ?? t('Сонгоно уу')}
        clearLabel={t('Сонгоогүй')}
        disabled={blockedBy !== undefined}
        accent={accent.fg}
      />
    </LabelledField>
  );
}

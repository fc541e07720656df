import { useState } from 'react';
import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { InlineNote, SelectField, TextField, useToast } from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { AIMAGS, CAPITAL, UB_DISTRICTS } from '@/domain/platform/geography';
import { startCollectionSession } from '@/domain/school/calls';
import { useSchools } from '@/domain/school/queries';
import {
  checkStart,
  EMPTY_START,
  schoolsAt,
  type StartFields,
} from '@/domain/school/session-start';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../../titled-card';
import { SubmitButton } from '../../submit-button';

const asOption = ({ key, name }: { key: string; name: string }) => ({ id: key, label: name });
const AIMAG_OPTIONS = AIMAGS.map(asOption);
const DISTRICT_OPTIONS = UB_DISTRICTS.map(asOption);

interface FieldsProps {
  fields: StartFields;
  onChange: (patch: Partial<StartFields>) => void;
}

/** Names the school once; every hand-in of the session is then filed under it. */
export function StartWorkForm() {
  const t = useT();
  const toast = useToast();
  const [fields, setFields] = useState(EMPTY_START);
  const change = (patch: Partial<StartFields>) => setFields({ ...fields, ...patch });

  const start = useAction(async () => {
    const check = checkStart(fields);
    if ('problem' in check) throw new Error(check.problem);
    await startCollectionSession(check.request);
    toast.success(t('Ажил эхэллээ'));
  }, 'Ажлаа эхлүүлэхэд алдаа гарлаа.');

  return (
    <>
      <PlaceFields fields={fields} onChange={change} />
      <SchoolFields fields={fields} onChange={change} />
      <InlineNote>{start.error}</InlineNote>
      <SubmitButton accent={COLLECTOR_ACCENT.fg} busy={start.busy} onPress={start.run}>
        {t('Ажлаа эхлүүлэх')}
      </SubmitButton>
    </>
  );
}

function PlaceFields({ fields, onChange }: FieldsProps) {
  const t = useT();
  const setDistrict = (district: string | null) =>
    onChange({ district: district ?? '', schoolId: null });

  return (
    <TitledCard
      title={t('Хаана ажиллах вэ')}
      text={t(
        'Байршлаа нэг удаа сонгоно. Үүний дараа бүртгэх сурагч бүр энэ сургуульд бүртгэгдэнэ.',
      )}
    >
      <SelectField
        title={t('Аймаг, нийслэл')}
        emptyLabel={t('Сонгох')}
        accent={COLLECTOR_ACCENT.fg}
        options={AIMAG_OPTIONS}
        value={fields.aimagKey}
        onChange={(key) => onChange({ aimagKey: key ?? CAPITAL.key, district: '', schoolId: null })}
      />
      {fields.aimagKey === CAPITAL.key ? (
        <SelectField
          title={t('Дүүрэг')}
          emptyLabel={t('Дүүрэг сонгох')}
          accent={COLLECTOR_ACCENT.fg}
          options={DISTRICT_OPTIONS}
          value={fields.district}
          onChange={setDistrict}
        />
      ) : (
        <TextField
          placeholder={t('Сумын нэр')}
          value={fields.district}
          onChangeText={setDistrict}
        />
      )}
      <TextField
        placeholder={t('Хороо (заавал биш)')}
        keyboardType="number-pad"
        value={fields.khoroo}
        onChangeText={(khoroo) => onChange({ khoroo })}
      />
    </TitledCard>
  );
}

function SchoolFields({ fields, onChange }: FieldsProps) {
  const t = useT();
  const schools = schoolsAt(useSchools().schools, fields);

  return (
    <TitledCard title={t('Сургууль')}>
      {schools.length > 0 ? (
        <SelectField
          title={t('Бүртгэлтэй сургууль')}
          emptyLabel={t('Жагсаалтаас сонгох')}
          clearLabel={t('Жагсаалтад байхгүй')}
          accent={COLLECTOR_ACCENT.fg}
          options={schools.map(({ schoolId, name }) => ({ id: schoolId, label: name }))}
          value={fields.schoolId}
          onChange={(schoolId) => onChange(schoolId ? { schoolId, schoolName: '' } : { schoolId })}
        />
      ) : null}
      {fields.schoolId ? null : (
        <>
          <TextField
            placeholder={t('Сургуулийн нэрийг бичих')}
            value={fields.schoolName}
            onChangeText={(schoolName) => onChange({ schoolName })}
          />
          <Text style={schoolStyles.detail}>
            {t('Жагсаалтад байхгүй сургуулийг бичихэд шинээр нэмэгдэнэ.')}
          </Text>
        </>
      )}
    </TitledCard>
  );
}

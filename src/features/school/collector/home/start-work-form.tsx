import { Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { InlineNote, PrimaryButton, TextField, useToast } from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { startCollectionSession } from '@/domain/school/calls';
import { useSchools } from '@/domain/school/queries';
import {
  checkStart,
  EMPTY_START,
  schoolsAt,
  type StartFields,
} from '@/domain/school/session-start';
import { PlaceFields, SchoolSelect } from '@/widgets/school/start-fields';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../../titled-card';

interface FieldsProps {
  fields: StartFields;
  onChange: (patch: Partial<StartFields>) => void;
}

/** Names the school once; every hand-in of the session is then filed under it. */
export function StartWorkForm() {
  const t = useT();
  const toast = useToast();
  const { values, set } = useFields(EMPTY_START);

  const start = useAction(
    async () => {
      const check = checkStart(values);
      if ('problem' in check) throw new Error(check.problem);
      await startCollectionSession(check.request);
      toast.success(t('Ажил эхэллээ'));
    },
    'Ажлаа эхлүүлэхэд алдаа гарлаа.',
    { hold: true },
  );

  return (
    <>
      <PlaceCard fields={values} onChange={set} />
      <SchoolCard fields={values} onChange={set} />
      <InlineNote>{start.error}</InlineNote>
      <PrimaryButton accent={COLLECTOR_ACCENT.fg} busy={start.busy} onPress={start.run}>
        {t('Ажлаа эхлүүлэх')}
      </PrimaryButton>
    </>
  );
}

function PlaceCard({ fields, onChange }: FieldsProps) {
  const t = useT();

  return (
    <TitledCard
      title={t('Хаана ажиллах вэ')}
      text={t(
        'Байршлаа нэг удаа сонгоно. Үүний дараа бүртгэх сурагч бүр энэ сургуульд бүртгэгдэнэ.',
      )}
    >
      <PlaceFields
        fields={fields}
        accent={COLLECTOR_ACCENT.fg}
        // The schools on offer depend on the district, so a new district clears the school.
        onChange={(patch) => onChange('district' in patch ? { ...patch, schoolId: null } : patch)}
      />
    </TitledCard>
  );
}

function SchoolCard({ fields, onChange }: FieldsProps) {
  const t = useT();
  const schools = schoolsAt(useSchools().schools, fields);

  return (
    <TitledCard title={t('Сургууль')}>
      {schools.length > 0 ? (
        <SchoolSelect
          accent={COLLECTOR_ACCENT.fg}
          schools={schools}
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

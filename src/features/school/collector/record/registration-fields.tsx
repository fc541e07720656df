import { useT } from '@/core/language/use-t';
import { HStack, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { SP } from '@/design-system/theme';
import { typedAge, type Registration } from '@/domain/school/registration';
import { schoolStyles } from '@/widgets/school/styles';

interface RegistrationFieldsProps {
  fields: Registration;
  onChange: (fields: Registration) => void;
}

/** The name, age and class of a pupil who is registered on the spot. */
export function RegistrationFields({ fields, onChange }: RegistrationFieldsProps) {
  const t = useT();
  return (
    <>
      <LabelledField label={t('Сурагчийн нэр')}>
        <TextField
          label={t('Сурагчийн нэр')}
          placeholder={t('Овог нэр')}
          maxLength={80}
          value={fields.name}
          onChangeText={(name) => onChange({ ...fields, name })}
        />
      </LabelledField>
      <HStack gap={SP.sm}>
        <LabelledField label={t('Нас')} style={schoolStyles.fill}>
          <TextField
            label={t('Нас')}
            placeholder="12"
            keyboardType="number-pad"
            value={fields.age}
            onChangeText={(age) => onChange({ ...fields, age: typedAge(age) })}
          />
        </LabelledField>
        <LabelledField label={t('Анги')} style={schoolStyles.fill}>
          <TextField
            label={t('Анги')}
            placeholder="6а"
            maxLength={40}
            value={fields.className}
            onChangeText={(className) => onChange({ ...fields, className })}
          />
        </LabelledField>
      </HStack>
    </>
  );
}

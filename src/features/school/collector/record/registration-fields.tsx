import { useT } from '@/core/language/use-t';
import type { Fields } from '@/core/use-fields';
import { HStack, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { SP } from '@/design-system/theme';
import { typedAge, type Registration } from '@/domain/school/registration';
import { schoolStyles } from '@/widgets/school/styles';

/** The name, age and class of a pupil who is registered on the spot. */
export function RegistrationFields({ bind }: Pick<Fields<Registration>, 'bind'>) {
  const t = useT();
  return (
    <>
      <LabelledField label={t('Сурагчийн нэр')}>
        <TextField
          label={t('Сурагчийн нэр')}
          placeholder={t('Овог нэр')}
          maxLength={80}
          {...bind('name')}
        />
      </LabelledField>
      <HStack gap={SP.sm}>
        <LabelledField label={t('Нас')} style={schoolStyles.fill}>
          <TextField
            label={t('Нас')}
            placeholder="12"
            keyboardType="number-pad"
            {...bind('age', typedAge)}
          />
        </LabelledField>
        <LabelledField label={t('Анги')} style={schoolStyles.fill}>
          <TextField label={t('Анги')} placeholder="6а" maxLength={40} {...bind('className')} />
        </LabelledField>
      </HStack>
    </>
  );
}

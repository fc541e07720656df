import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { MN_TEXT_PROPS } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { PROFESSION_OPTIONS } from '@/domain/platform/professions';

import { Dropdown } from './dropdown';
import { OTHER_PROFESSION } from './kyc-details';
import type { KycFormState } from './use-kyc-form';

const PROFESSIONS = [...PROFESSION_OPTIONS, OTHER_PROFESSION];

interface DetailFieldsProps {
  details: KycFormState['details'];
  accent: string;
}

export function DetailFields({ details: { values, set, bind }, accent }: DetailFieldsProps) {
  const t = useT();

  return (
    <>
      <AuthField
        label={t('Утасны дугаар')}
        placeholder="99112233"
        keyboardType="phone-pad"
        accent={accent}
        {...bind('phone', cleanPhoneInput)}
      />
      <AuthField
        {...MN_TEXT_PROPS}
        label={t('Байгууллага / СӨХ-ийн регистрийн дугаар (заавал биш)')}
        placeholder="9011223344"
        accent={accent}
        {...bind('registrationNumber')}
      />
      <Dropdown
        label={t('Мэргэжил / албан тушаал')}
        placeholder={t('Сонгох…')}
        options={PROFESSIONS}
        value={values.profession}
        onSelect={(profession) => set({ profession })}
      />
      {values.profession === OTHER_PROFESSION ? (
        <AuthField
          {...MN_TEXT_PROPS}
          label={t('Мэргэжлээ бичнэ үү')}
          placeholder={t('Жишээ: Ахлах мэргэжилтэн')}
          accent={accent}
          {...bind('professionOther')}
        />
      ) : null}
    </>
  );
}

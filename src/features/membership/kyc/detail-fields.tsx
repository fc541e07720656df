import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { MN_TEXT_PROPS } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { PROFESSION_OPTIONS } from '@/domain/platform/professions';

import { Dropdown } from './dropdown';
import { OTHER_PROFESSION } from './kyc-details';
import type { KycFormState } from './use-kyc-form';

const PROFESSIONS = [...PROFESSION_OPTIONS, OTHER_PROFESSION];

export function DetailFields({ form, accent }: { form: KycFormState; accent: string }) {
  const t = useT();
  const { details, edit } = form;

  return (
    <>
      <AuthField
        label={t('Утасны дугаар')}
        placeholder="99112233"
        keyboardType="phone-pad"
        accent={accent}
        value={details.phone}
        onChangeText={(typed) => edit({ phone: cleanPhoneInput(typed) })}
      />
      <AuthField
        {...MN_TEXT_PROPS}
        label={t('Байгууллага / СӨХ-ийн регистрийн дугаар (заавал биш)')}
        placeholder="9011223344"
        accent={accent}
        value={details.registrationNumber}
        onChangeText={(registrationNumber) => edit({ registrationNumber })}
      />
      <Dropdown
        label={t('Мэргэжил / албан тушаал')}
        placeholder={t('Сонгох…')}
        options={PROFESSIONS}
        value={details.profession}
        onSelect={(profession) => edit({ profession })}
      />
      {details.profession === OTHER_PROFESSION ? (
        <AuthField
          {...MN_TEXT_PROPS}
          label={t('Мэргэжлээ бичнэ үү')}
          placeholder={t('Жишээ: Ахлах мэргэжилтэн')}
          accent={accent}
          value={details.professionOther}
          onChangeText={(professionOther) => edit({ professionOther })}
        />
      ) : null}
    </>
  );
}

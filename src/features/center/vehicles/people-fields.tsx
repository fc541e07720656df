import { StyleSheet, Text, View } from 'react-native';

import { cleanPhoneInput } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { CheckRow, DecimalInput, TextField } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { CTR_ACCENT, TYPE } from '@/design-system/theme';

import type { VehicleFormState } from './use-vehicle-form';

/** Who owns and who drives the vehicle. */
export function PeopleFields({ form }: { form: VehicleFormState }) {
  const t = useT();

  return (
    <>
      <View style={styles.texts}>
        <Text style={TYPE.strong}>{t('Хариуцсан хүмүүс')}</Text>
        <Text style={TYPE.caption}>
          {t('Замд асуудал гарвал хэн рүү залгахыг энд бүртгэнэ. Бүгд заавал биш.')}
        </Text>
      </View>
      <PersonFields
        form={form}
        person="owner"
        title={t('Эзэмшигч')}
        hint={t('Машин өөр хүн эсвэл байгууллагынх бол энд бичнэ.')}
        namePlaceholder={t('Эзэмшигчийн нэр')}
        phoneLabel={t('Эзэмшигчийн утас')}
      />
      <PersonFields
        form={form}
        person="driver"
        title={t('Жолооч')}
        namePlaceholder={t('Жолоочийн нэр')}
        phoneLabel={t('Жолоочийн утас')}
      />
      <CheckRow checked={form.inShifts} color={CTR_ACCENT.fg} onPress={form.toggleShifts}>
        <View style={styles.beside}>
          <Text style={TYPE.body}>{t('Ээлжийн жолоочтой')}</Text>
          <Text style={TYPE.caption}>
            {t('Машиныг ээлжээр солигдож жолооддог бол чагтална уу.')}
          </Text>
        </View>
      </CheckRow>
      {form.inShifts ? (
        <PersonFields
          form={form}
          person="shiftDriver"
          title={t('Ээлжийн жолооч')}
          namePlaceholder={t('Ээлжийн жолоочийн нэр')}
          phoneLabel={t('Ээлжийн жолоочийн утас')}
        />
      ) : null}
    </>
  );
}

interface PersonFieldsProps {
  form: VehicleFormState;
  person: 'owner' | 'driver' | 'shiftDriver';
  title: string;
  hint?: string;
  namePlaceholder: string;
  phoneLabel: string;
}

function PersonFields({
  form,
  person,
  title,
  hint,
  namePlaceholder,
  phoneLabel,
}: PersonFieldsProps) {
  const t = useT();

  return (
    <LabelledField label={title}>
      {hint ? <Text style={TYPE.caption}>{hint}</Text> : null}
      <TextField placeholder={namePlaceholder} {...form.bind(`${person}Name`)} />
      <DecimalInput
        whole
        clean={cleanPhoneInput}
        label={phoneLabel}
        placeholder={t('Утас — 8 орон')}
        {...form.bind(`${person}Phone`)}
      />
    </LabelledField>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 2 },
  beside: { flex: 1, gap: 2 },
});

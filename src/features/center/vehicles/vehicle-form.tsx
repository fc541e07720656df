import { StyleSheet, Text, View } from 'react-native';

import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import {
  DecimalInput,
  Divider,
  ErrorNote,
  FieldLock,
  FormButtons,
  PlateInput,
  TextField,
} from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Vehicle } from '@/domain/fleet/records';

import { PeopleFields } from './people-fields';
import { useVehicleForm, type VehicleFormState } from './use-vehicle-form';

const cleanYear = (typed: string) => digitsOf(typed).slice(0, 4);

interface VehicleFormProps {
  /** The vehicle to edit; without one the form adds a vehicle. */
  vehicle?: Vehicle;
  /** Called when the form is cancelled, and when it has been saved. */
  onClose: () => void;
}

/** Adds a vehicle, or edits one. */
export function VehicleForm({ vehicle, onClose }: VehicleFormProps) {
  const t = useT();
  const form = useVehicleForm(vehicle, onClose);
  const title = vehicle ? t('Тээврийн хэрэгсэл засах') : t('Шинэ тээврийн хэрэгсэл');
  const submitLabel = vehicle ? t('Хадгалах') : t('Нэмэх');

  return (
    <View style={styles.form}>
      <Text accessibilityRole="header" style={TYPE.heading}>
        {title}
      </Text>
      <FieldLock locked={form.busy} style={styles.form}>
        <Text style={styles.section}>{t('Машин')}</Text>
        <MachineFields bind={form.bind} />
        <Divider />
        <PeopleFields form={form} />
      </FieldLock>
      <ErrorNote>{form.error}</ErrorNote>
      <FormButtons
        size="md"
        gap={SP.sm}
        accent={CTR_ACCENT.fg}
        busy={form.busy}
        busyLabel={t('Хадгалж байна…')}
        onCancel={onClose}
        onSubmit={form.submit}
      >
        {submitLabel}
      </FormButtons>
    </View>
  );
}

function MachineFields({ bind }: Pick<VehicleFormState, 'bind'>) {
  const t = useT();
  const plate = bind('plate');
  const name = t('Нэр (заавал биш)');
  const model = t('Марк, загвар (заавал биш)');
  const year = t('Үйлдвэрлэсэн он (заавал биш)');
  const capacity = t('Даац, кг (заавал биш)');
  const cost = t('1 км-ийн зардал, ₮ (заавал биш)');

  return (
    <>
      <LabelledField label={name}>
        <TextField label={name} placeholder={t('Жишээ: Ачаа 1')} {...bind('name')} />
      </LabelledField>
      <LabelledField label={t('Улсын дугаар')}>
        <PlateInput value={plate.value} onChange={plate.onChangeText} />
      </LabelledField>
      <LabelledField label={model}>
        <TextField label={model} placeholder={t('Жишээ: Porter II')} {...bind('model')} />
      </LabelledField>
      <LabelledField label={year}>
        <DecimalInput
          whole
          clean={cleanYear}
          label={year}
          placeholder={t('Жишээ: 2015')}
          {...bind('year')}
        />
      </LabelledField>
      <LabelledField label={capacity}>
        <DecimalInput whole label={capacity} placeholder={t('Жишээ: 1500')} {...bind('capacity')} />
      </LabelledField>
      <LabelledField label={cost}>
        <DecimalInput whole label={cost} placeholder={t('Жишээ: 900')} {...bind('costPerKm')} />
        <Text style={TYPE.caption}>
          {t(
            'Маршрут гаргасны дараа «энэ зам хэд гарах вэ» гэдгийг тооцоход ашиглана. Бичихгүй бол зардлын тооцоо харагдахгүй.',
          )}
        </Text>
      </LabelledField>
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: SP.md },
  section: { ...TYPE.tag, color: TOKENS.inkMuted },
});

import { StyleSheet, Text, View } from 'react-native';

import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { DecimalInput, HStack, IconTruck, TextField } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { WASTE_CATEGORIES, WASTE_UNITS } from '@/domain/orders/haul';
import { FormLabel } from '@/widgets/pickers/form-label';

import { amountInputStyle } from '../form/amount-input-style';
import { PlacementFields } from '../form/placement-fields';
import { HaulPhotos } from './haul-photos';
import { HaulSelectField } from './haul-select-field';
import type { HaulFormState } from './use-haul-form';

/** What is to be hauled, from where and when. */
export function HaulFormFields({ form, accent }: { form: HaulFormState; accent: Accent }) {
  const t = useT();

  return (
    <>
      <View>
        <FormLabel>{t('Хог хаягдлын төрөл')}</FormLabel>
        <HaulSelectField
          name={t('Хог хаягдлын төрөл')}
          placeholder={t('Төрөл сонгох…')}
          options={WASTE_CATEGORIES.map((value) => ({ value, label: t(value) }))}
          value={form.category}
          onChange={form.setCategory}
          accent={accent}
        />
      </View>
      <View>
        <FormLabel>{t('Хэмжээ')}</FormLabel>
        <HStack gap={SP.sm}>
          <DecimalInput
            label={t('Хэмжээ')}
            placeholder={`${t('Жишээ нь')}: 50`}
            value={form.amount}
            onChangeText={form.setAmount}
            style={amountInputStyle}
          />
          <HaulSelectField
            name={t('Нэгж')}
            width={110}
            options={WASTE_UNITS.map((value) => ({ value, label: formatUnit(value) }))}
            value={form.unit}
            onChange={form.setUnit}
            accent={accent}
          />
        </HStack>
      </View>
      <View>
        <FormLabel hint={t('Заавал биш')}>{t('Тайлбар')}</FormLabel>
        <TextField
          multiline
          label={t('Тайлбар')}
          placeholder={t('Хог хаягдлын талаар нэмэлт мэдээлэл…')}
          value={form.description}
          onChangeText={form.setDescription}
          style={styles.description}
        />
      </View>
      <HaulPhotos photos={form.photos} onAdd={form.addPhoto} onRemove={form.removePhoto} />
      <PlacementFields form={form} accent={accent} />
      <HStack gap={10} align="flex-start" style={[styles.fee, { backgroundColor: accent.soft }]}>
        <IconTruck size={18} color={accent.fg} />
        <Text style={styles.feeText}>
          {t(
            'Үйлчилгээний төлбөр ойролцоох цэг хүртэлх зайгаар тооцогдоно. Дараагийн алхамд харагдана.',
          )}
        </Text>
      </HStack>
    </>
  );
}

const styles = StyleSheet.create({
  description: { minHeight: 88, paddingHorizontal: 14, fontSize: 15 },
  fee: { padding: 14, borderRadius: RADIUS.md },
  feeText: { ...TYPE.prose, color: TOKENS.ink, flex: 1 },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formatRate } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { choosable, type Material } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { BreakdownModal } from '@/widgets/rates/breakdown-modal';

import { sizesPreview } from './material-options';
import { MaterialSheet, type MaterialChoice } from './material-sheet';
import { pickerStyles } from './picker-styles';
import { PickerTrigger } from './picker-trigger';

/** The choice of one material, with its current price and the prices of its sizes. */
export function MaterialPicker({
  placeholder,
  onChange,
  ...choice
}: MaterialChoice & { placeholder?: string }) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const { rates, value, accent } = choice;
  const catalog = choosable(choice.catalog, (matId) => matId === value);
  const index = catalog.findIndex(({ matId }) => matId === value);
  const material = catalog[index];
  const rate = rates[value];
  const summary = material && {
    art: <MaterialIcon material={material} index={index} size={36} />,
    title: material.name,
    detail: rate ? formatRate(material, rate) : t('Ханш хараахан заагаагүй'),
  };

  function choose(materialId: string) {
    onChange(materialId);
    setOpen(false);
  }

  return (
    <View>
      <PickerTrigger
        chosen={summary}
        placeholder={placeholder ?? t('Материал сонгох…')}
        expanded={open}
        onPress={() => setOpen(true)}
      />
      {material?.sizeVariants.length ? <SizesBar material={material} accent={accent} /> : null}
      <MaterialSheet
        {...choice}
        catalog={catalog}
        visible={open}
        onChange={choose}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

function SizesBar({ material, accent }: { material: Material; accent: Accent }) {
  const t = useT();
  const [breakdown, setBreakdown] = useState<Material | null>(null);

  return (
    <>
      <Tap onPress={() => setBreakdown(material)} pressedOpacity={0.7} style={styles.bar}>
        <Text numberOfLines={1} style={[pickerStyles.fill, pickerStyles.detail]}>
          {sizesPreview(material)}
        </Text>
        <Text style={[TYPE.tagLg, { color: accent.fg }]}>{t('Бүгд')}</Text>
      </Tap>
      {breakdown ? (
        <BreakdownModal material={breakdown} onClose={() => setBreakdown(null)} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 6,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
});

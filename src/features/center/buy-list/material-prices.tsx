import { StyleSheet, Text, View } from 'react-native';

import { formatPricePerUnit, formatRate, formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { CheckRow, DecimalInput, HStack } from '@/design-system';
import { CTR_ACCENT, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Material, RateCard } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { withRow, type BuyListChoice } from './selection';

interface MaterialPricesProps {
  material: Material;
  index: number;
  rate: RateCard | undefined;
  choice: BuyListChoice;
  onChange: (choice: BuyListChoice) => void;
}

/** One material: whether the center buys it, and at what price. */
export function MaterialPrices(props: MaterialPricesProps) {
  const t = useT();
  const { material, index, rate, choice, onChange } = props;
  const { name, unit } = material;
  const sizes = material.sizeVariants.length;

  return (
    <View style={styles.block}>
      <HStack gap={SP.sm}>
        <CheckRow
          label={name}
          size={24}
          color={CTR_ACCENT.fg}
          checked={choice.on}
          onPress={() => onChange({ ...choice, on: !choice.on })}
          style={styles.check}
        >
          <MaterialIcon material={material} index={index} size={40} />
          <View style={styles.wide}>
            <Text numberOfLines={1} style={TYPE.mediumLg}>
              {name}
            </Text>
            <Text style={styles.small}>
              {rate
                ? `${t('Платформ')}: ${formatRate(material, rate)}`
                : formatPricePerUnit(null, unit)}
            </Text>
            {sizes > 0 ? (
              <Text style={styles.small}>{`${sizes} ${t('хэмжээтэй', sizes)}`}</Text>
            ) : null}
          </View>
        </CheckRow>
        {choice.on ? (
          <PriceInput
            subject={name}
            unit={unit}
            value={choice.price}
            onChangeText={(price) => onChange({ ...choice, price })}
          />
        ) : null}
      </HStack>
      {choice.on && sizes > 0 ? <SizePrices {...props} /> : null}
    </View>
  );
}

function SizePrices({ material, index, choice, onChange }: MaterialPricesProps) {
  const t = useT();

  return (
    <>
      <Text style={TYPE.caption}>
        {t('Хэмжээ бүрд өөр үнэ өгч болно. Хоосон үлдээвэл дээрх үндсэн үнээр тооцогдоно.')}
      </Text>
      {material.sizeVariants.map(({ label, icon }) => (
        <HStack key={label} gap={SP.sm}>
          <MaterialIcon
            material={{ ...material, icon: icon || material.icon }}
            index={index}
            size={28}
          />
          <Text numberOfLines={1} style={[TYPE.bodySm, styles.wide]}>
            {label}
          </Text>
          <PriceInput
            subject={`${material.name}, ${label}`}
            unit={material.unit}
            inherited={choice.price}
            value={choice.sizes.find(({ id }) => id === label)?.price ?? ''}
            onChangeText={(price) =>
              onChange({ ...choice, sizes: withRow(choice.sizes, { id: label, price }) })
            }
          />
        </HStack>
      ))}
    </>
  );
}

interface PriceInputProps {
  subject: string;
  unit: string;
  /** The price that applies while the field is empty. */
  inherited?: string;
  value: string;
  onChangeText: (digits: string) => void;
}

function PriceInput({ subject, unit, inherited, ...input }: PriceInputProps) {
  const t = useT();

  return (
    <View style={styles.price}>
      <DecimalInput
        whole
        label={`${t('Үнэ')}: ${subject}`}
        placeholder={inherited || t('Үнэ')}
        style={styles.input}
        {...input}
      />
      <Text style={styles.small}>{`₮/${formatUnit(unit)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SP.sm },
  check: { flex: 1 },
  // The unit goes under the field: beside it, a long one would squeeze the name out.
  price: { alignItems: 'flex-end', gap: 2 },
  wide: { flex: 1 },
  small: { ...TYPE.hintSm, color: TOKENS.inkMuted },
  input: { width: 88, textAlign: 'right' },
});

import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, ListRow, TEXT, SaveBtn } from '@/admin/kit';
import { fmtDay } from '@/admin/kit/format/times';
import { dotted } from '@/core/format/join';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { HStack, IconClock, IconEdit, IconX } from '@/design-system';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { sizesLine } from '@/widgets/pickers/material-options';

import { PriceInput, UnitPrice } from './prices';
import { setterName } from './rate-rules';
import type { PricedMaterial } from './records';

type Handler = (material: PricedMaterial) => void;

interface MaterialRowProps {
  material: PricedMaterial;
  index: number;
  /** Set while this row's price is being edited. */
  priceText: string | undefined;
  /** Marks the field, since the page's note may be scrolled out of view. */
  priceRefused: boolean | undefined;
  onRate: Handler;
  onType: (material: PricedMaterial, text: string) => void;
  onSubmit: Handler;
  onStop: () => void;
  onSizes: Handler;
  onHistory: Handler;
  onEdit: Handler;
  onDelete: Handler;
}

export const MaterialRow = memo(function MaterialRow(props: MaterialRowProps) {
  const t = useT();
  const { material, index, priceText } = props;
  const { name, unit, sizeVariants, rate } = material;
  const editing = priceText !== undefined;
  const price = rate ? (
    <UnitPrice amount={rate.pricePerUnitMnt} unit={unit} />
  ) : (
    <Text style={TEXT.amount}>—</Text>
  );

  return (
    <ListRow>
      <HStack gap={10}>
        <MaterialIcon material={material} index={index} size={32} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {name}
          </Text>
          {sizeVariants.length > 0 ? (
            <Text numberOfLines={1} style={TEXT.hint}>
              {sizesLine(sizeVariants)}
            </Text>
          ) : null}
        </View>
        {editing ? null : price}
      </HStack>
      <Text style={TEXT.meta}>
        {dotted(formatUnit(unit), fmtDay(rate?.effectiveFrom), setterName(rate, t))}
      </Text>
      {editing ? <PriceEditor {...props} /> : <Actions {...props} />}
    </ListRow>
  );
});

function PriceEditor(props: MaterialRowProps) {
  const t = useT();
  const { material, priceText, priceRefused, onType, onSubmit, onStop } = props;

  return (
    <>
      <PriceInput
        autoFocus
        label={t('Ханш')}
        unit={material.unit}
        value={priceText}
        invalid={priceRefused}
        onChangeText={(text) => onType(material, text)}
      />
      <ButtonRow>
        <SaveBtn size="sm" onPress={() => onSubmit(material)} />
        <AdminBtn tone="ghost" size="sm" onPress={onStop}>
          {t('Болих')}
        </AdminBtn>
      </ButtonRow>
    </>
  );
}

function Actions({ material, onRate, onSizes, onHistory, onEdit, onDelete }: MaterialRowProps) {
  const t = useT();
  const small = (handler: Handler) =>
    ({ tone: 'ghost', size: 'sm', onPress: () => handler(material) }) as const;

  return (
    <ButtonRow>
      <AdminBtn {...small(onRate)}>{t('Ханш')}</AdminBtn>
      <AdminBtn {...small(onSizes)} label={t('Хэмжээний задаргаа')}>
        ⋯
      </AdminBtn>
      <AdminBtn {...small(onHistory)} leadingIcon={IconClock} label={t('Ханшийн түүх')} />
      <AdminBtn {...small(onEdit)} leadingIcon={IconEdit} label={t('Засах')} />
      <AdminBtn {...small(onDelete)} tone="red" leadingIcon={IconX} label={t('Устгах')} />
    </ButtonRow>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
});

import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  BottomSheet,
  HStack,
  IconButton,
  IconCheck,
  IconX,
  ScrollArea,
  SearchField,
} from '@/design-system';
import { font, RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { Material, Rates } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import { groupMaterials, priceLine } from './material-options';
import { OptionFrame } from './option-rows';
import { pickerStyles } from './picker-styles';

export interface MaterialChoice {
  catalog: readonly Material[];
  rates: Rates;
  /** The chosen material's id, or the empty text. */
  value: string;
  onChange: (materialId: string) => void;
  accent: Accent;
}

/** The searchable catalogue. It stays mounted while closed, so that it keeps its query. */
export function MaterialSheet({
  visible,
  onClose,
  ...choice
}: MaterialChoice & { visible: boolean; onClose: () => void }) {
  const t = useT();
  const [query, setQuery] = useState('');
  const title = t('Материал сонгох');

  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      label={title}
      backdrop="rgba(20,16,10,0.42)"
      maxHeight="86%"
      style={styles.sheet}
    >
      <View style={styles.grip} />
      <HStack gap={12} style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <IconButton
          icon={IconX}
          label={t('Хаах')}
          size={38}
          iconSize={18}
          background={TOKENS.bg}
          onPress={onClose}
        />
      </HStack>
      <SearchField
        large
        value={query}
        onChangeText={setQuery}
        placeholder={t('Материал хайх…')}
        clearLabel={t('Цэвэрлэх')}
      />
      <ScrollArea contentContainerStyle={styles.list}>
        <MaterialGroups query={query} {...choice} />
      </ScrollArea>
    </BottomSheet>
  );
}

function MaterialGroups({
  query,
  catalog,
  rates,
  value,
  onChange,
  accent,
}: MaterialChoice & { query: string }) {
  const t = useT();
  const groups = groupMaterials(catalog, query, t);

  if (groups.length === 0)
    return <Text style={styles.empty}>{t('Тохирох материал олдсонгүй.')}</Text>;

  return groups.map(({ title, options }) => (
    <View key={title} style={styles.group}>
      <Text accessibilityRole="header" style={styles.groupTitle}>
        {title}
      </Text>
      <View style={pickerStyles.box}>
        {options.map(({ material, index }, position) => (
          <OptionFrame
            key={material.matId}
            kind="radio"
            chosen={material.matId === value}
            first={position === 0}
            accent={accent}
            onPress={() => onChange(material.matId)}
            style={styles.option}
          >
            <MaterialIcon material={material} index={index} />
            <View style={pickerStyles.fill}>
              <Text numberOfLines={1} style={pickerStyles.title}>
                {material.name}
              </Text>
              <Text style={[pickerStyles.detail, styles.price]}>
                {priceLine(material, rates[material.matId], t)}
              </Text>
            </View>
            {material.matId === value ? (
              <IconCheck size={18} strokeWidth={2.4} color={accent.fg} />
            ) : null}
          </OptionFrame>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 12 },
  grip: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginBottom: 12,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
  head: { marginBottom: 12 },
  title: font(17, '700', TOKENS.ink, { flex: 1, letterSpacing: -0.3 }),
  list: { paddingBottom: 20 },
  empty: { ...TYPE.plain, color: TOKENS.inkMuted, paddingVertical: 24, textAlign: 'center' },
  group: { marginTop: 14 },
  groupTitle: font(12.5, '600', TOKENS.inkSubtle, {
    marginBottom: 8,
    letterSpacing: 0.2,
    textTransform: 'uppercase',
  }),
  option: { minHeight: 64, paddingVertical: 12 },
  price: { marginTop: 2 },
});

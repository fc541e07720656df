import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { groupDigits } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import { Dialog, HStack, IconButton, IconX } from '@/design-system';
import { IconTile } from '@/design-system/material-icons/icon-tile';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme';
import { materialColor } from '@/domain/materials/material-color';
import type { Material } from '@/domain/materials/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

/** The platform's price for each size of a material. Open for as long as it is mounted. */
export function BreakdownModal({ material, onClose }: { material: Material; onClose: () => void }) {
  const t = useT();
  const title = t('Хэмжээний задаргаа');

  return (
    <Dialog label={title} maxWidth={440} margin={20} radius={RADIUS.xl} onClose={onClose}>
      <HStack gap={12}>
        <MaterialIcon material={material} />
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.name}>
            {material.name}
          </Text>
        </View>
        <IconButton icon={IconX} label={t('Хаах')} background={TOKENS.bg} onPress={onClose} />
      </HStack>
      <ScrollView nestedScrollEnabled style={styles.sizes}>
        <SizeRows material={material} />
      </ScrollView>
      <Text style={styles.note}>
        {t(
          'Эдгээр нь платформын жишиг үнэ. Цэг тухайн хэмжээнд өөрийн үнэ тогтоосон бол тушаахад тэр үнээр тооцогдоно.',
        )}
      </Text>
    </Dialog>
  );
}

function SizeRows({ material }: { material: Material }) {
  const t = useT();

  if (material.sizeVariants.length === 0)
    return <Text style={styles.empty}>{t('Задаргаа алга.')}</Text>;

  return material.sizeVariants.map(({ label, priceMnt, icon }, index) => (
    <HStack key={index} gap={10} style={[styles.row, index > 0 && styles.divided]}>
      <IconTile
        icon={icon || material.icon}
        color={materialColor(material.matId, index)}
        size={30}
      />
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.price}>
        ₮ {groupDigits(priceMnt)}
        <Text style={TYPE.mutedSm}>/{formatUnit(material.unit)}</Text>
      </Text>
    </HStack>
  ));
}

const styles = StyleSheet.create({
  heading: { flex: 1, minWidth: 0 },
  title: { ...TYPE.headingLg, letterSpacing: -0.3 },
  name: { ...TYPE.muted, marginTop: 1 },
  sizes: { maxHeight: 360, marginVertical: 10 },
  row: { paddingVertical: 10 },
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  label: { ...TYPE.mediumLg, flex: 1 },
  price: { ...TYPE.headingSm, letterSpacing: -0.2 },
  empty: { ...TYPE.muted, paddingVertical: 16, textAlign: 'center' },
  note: { ...TYPE.hint, lineHeight: 16 },
});

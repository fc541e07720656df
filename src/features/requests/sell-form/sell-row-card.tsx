import { StyleSheet, Text, View } from 'react-native';

import { formatUnit } from '@/core/format/units';
import { useT } from '@/core/language/use-t';
import {
  Card,
  CompactButton,
  DecimalInput,
  HStack,
  IconButton,
  IconCamera,
  IconX,
  InfoRow,
  Picture,
} from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { FormLabel } from '@/widgets/pickers/form-label';
import { MaterialPicker } from '@/widgets/pickers/material-picker';

import { amountInputStyle } from '../form/amount-input-style';
import { RowNumber } from './row-number';
import { buyHintLabel, rowTotal, type SellRow } from './sell-rows';
import type { SellForm } from './use-sell-form';

interface SellRowCardProps {
  row: SellRow;
  /** Counted from 1. */
  position: number;
  form: SellForm;
  accent: Accent;
}

/** One material on offer: what, how much, its worth at today's rate, and a photo. */
export function SellRowCard({ row, position, form, accent }: SellRowCardProps) {
  const t = useT();

  return (
    <Card style={styles.card}>
      <HStack gap={10}>
        <RowNumber n={position} accent={accent} />
        <Text style={styles.title}>{t('Материал')}</Text>
        {form.rows.length > 1 ? (
          <IconButton
            icon={IconX}
            label={t('Мөр устгах')}
            size={26}
            iconSize={15}
            hitSlop={10}
            background={TOKENS.bg}
            onPress={() => form.removeRow(row.key)}
          />
        ) : null}
      </HStack>
      <MaterialPicker
        catalog={form.catalog}
        rates={form.rates}
        value={row.materialId}
        accent={accent}
        onChange={(materialId) => form.pickMaterial(row.key, materialId)}
      />
      <QuantityField row={row} onChange={(qty) => form.patchRow(row.key, { qty })} />
      <InfoRow
        label={buyHintLabel(row, form.rates, t)}
        value={rowTotal(row, form.rates)}
        color={accent.fg}
        labelStyle={styles.hint}
        valueStyle={styles.total}
      />
      <PhotoLine row={row} onPick={() => form.pickRowPhoto(row)} />
    </Card>
  );
}

function QuantityField({ row, onChange }: { row: SellRow; onChange: (qty: string) => void }) {
  const t = useT();
  const unit = formatUnit(row.unit);
  const label = `${t('Хэмжээ')} (${unit})`;

  return (
    <View>
      <FormLabel>{label}</FormLabel>
      <HStack gap={SP.sm} align="stretch">
        <DecimalInput
          label={label}
          placeholder={`${t('Жишээ нь')}: 10`}
          value={row.qty}
          onChangeText={onChange}
          style={amountInputStyle}
        />
        <View style={styles.unit}>
          <Text style={styles.unitLabel}>{unit}</Text>
        </View>
      </HStack>
    </View>
  );
}

function PhotoLine({ row, onPick }: { row: SellRow; onPick: () => void }) {
  const t = useT();
  const uploading = Boolean(row.uploading);
  const invitation = row.photoPath ? t('Зураг солих') : t('Зураг нэмэх (заавал биш)');

  return (
    <HStack gap={SP.sm}>
      <Picture
        uri={row.uploading ?? row.photoPreview}
        label={t('Зураг')}
        fallback={<IconCamera size={20} color={TOKENS.inkSubtle} />}
        style={[styles.thumbnail, uploading && styles.faded]}
      />
      <CompactButton
        label={invitation}
        busy={uploading}
        busyLabel={t('Ачаалж байна…')}
        onPress={onPick}
        style={styles.photoButton}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  title: { ...TYPE.strong, flex: 1 },
  unit: {
    minWidth: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.bg,
  },
  unitLabel: { ...TYPE.strong, color: TOKENS.inkMuted },
  hint: { flex: 1, maxWidth: '100%' },
  total: { flexShrink: 0, fontSize: 15, fontWeight: '700' },
  thumbnail: { width: 46, height: 46, borderRadius: RADIUS.md },
  faded: { opacity: 0.5 },
  photoButton: { flex: 1, paddingHorizontal: SP.sm },
});

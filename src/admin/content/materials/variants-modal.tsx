import { useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import {
  AdminBtn,
  AdminInput,
  ButtonRow,
  EmptyNote,
  type RecordDialog,
  SaveBtn,
} from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import {
  ErrorNote,
  HStack,
  IconPlus,
  IconTag,
  IconX,
  NoteBlock,
  ScrollArea,
} from '@/design-system';
import { IconTile } from '@/design-system/material-icons/icon-tile';
import { SP, TOKENS } from '@/design-system/theme';

import { MaterialModal } from './material-modal';
import { PriceInput } from './prices';
import type { PricedMaterial } from './records';
import { EMPTY_SIZE, type SizeRow } from './size-rows';

interface VariantsModalProps {
  dialog: RecordDialog<PricedMaterial, { rows: SizeRow[] }>;
}

/** The sizes of one material, each with a price of its own. */
export function VariantsModal({
  dialog: { row: material, values, set, modal },
}: VariantsModalProps) {
  const t = useT();
  const list = useRef<ScrollView>(null);
  const adding = useRef(false);
  if (!material) return null;

  const update = (change: (rows: SizeRow[]) => SizeRow[]) =>
    set(({ rows }) => ({ rows: change(rows) }));

  function addRow() {
    adding.current = true;
    update((rows) => [...rows, EMPTY_SIZE]);
  }

  // A new row may lie below the list's edge, and can be scrolled to only once it is laid out.
  function revealAdded() {
    if (adding.current) list.current?.scrollToEnd({ animated: false });
    adding.current = false;
  }

  return (
    <MaterialModal
      icon={IconTag}
      title={t('Хэмжээний задаргаа')}
      materialName={material.name}
      locked={modal.busy}
      onClose={modal.onClose}
    >
      <NoteBlock icon={IconTag}>
        {t(
          'Жишээ нь Дугуй жижиг, Том гэх мэтээр задалж, тус бүрийн үнийг бичнэ. Зүүн талд нь эможи тавьбал тэр хэмжээ өөрийн дүрстэй харагдана. Хоосон үлдээвэл задаргаа байхгүй гэсэн үг.',
        )}
      </NoteBlock>
      <ErrorNote>{modal.error}</ErrorNote>
      {values.rows.length === 0 ? (
        <EmptyNote>{t('Задаргаа алга. Мөр нэмэх дарж эхэлнэ үү.')}</EmptyNote>
      ) : (
        <ScrollArea
          ref={list}
          onContentSizeChange={revealAdded}
          nestedScrollEnabled
          showsVerticalScrollIndicator
          role="list"
          style={styles.list}
        >
          {values.rows.map((size, index) => (
            <SizeFields
              key={index}
              size={size}
              unit={material.unit}
              onChange={(patch) =>
                update((rows) => rows.map((row, at) => (at === index ? { ...row, ...patch } : row)))
              }
              onRemove={() => update((rows) => rows.filter((_, at) => at !== index))}
            />
          ))}
        </ScrollArea>
      )}
      <ButtonRow>
        <AdminBtn tone="ghost" leadingIcon={IconPlus} onPress={addRow}>
          {t('Мөр нэмэх')}
        </AdminBtn>
        <AdminBtn tone="ghost" disabled={modal.busy} onPress={modal.onClose}>
          {t('Болих')}
        </AdminBtn>
        <SaveBtn busy={modal.busy} onPress={modal.onConfirm} />
      </ButtonRow>
    </MaterialModal>
  );
}

interface SizeFieldsProps {
  size: SizeRow;
  unit: string;
  onChange: (patch: Partial<SizeRow>) => void;
  onRemove: () => void;
}

/** On two lines: a phone is too narrow for three inputs side by side. */
function SizeFields({ size, unit, onChange, onRemove }: SizeFieldsProps) {
  const t = useT();

  return (
    <View role="listitem" style={styles.size}>
      <HStack gap={6}>
        <IconTile icon={size.icon} color={TOKENS.coral} size={28} />
        <AdminInput
          label={t('Icon (заавал биш)')}
          placeholder="🛞"
          value={size.icon}
          onChangeText={(icon) => onChange({ icon: icon.trim() })}
          style={styles.icon}
        />
        <AdminInput
          label={t('Нэр')}
          placeholder={t('Жишээ: Дугуй жижиг')}
          value={size.id}
          onChangeText={(id) => onChange({ id })}
          style={styles.label}
        />
      </HStack>
      <HStack gap={SP.md}>
        <PriceInput
          label={t('Үнэ')}
          placeholder="0"
          unit={unit}
          invalid={size.price === null}
          value={size.price ?? ''}
          onChangeText={(price) => onChange({ price })}
        />
        <AdminBtn
          tone="ghost"
          size="sm"
          leadingIcon={IconX}
          label={t('Устгах')}
          onPress={onRemove}
        />
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 300 },
  size: { gap: 6, paddingVertical: 10, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
  icon: { width: 56, paddingHorizontal: SP.xs, textAlign: 'center' },
  label: { flex: 1, width: 'auto', minWidth: 0 },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  ACard,
  AdminBtn,
  AdminField,
  AdminInput,
  ButtonRow,
  ConfirmModal,
  PickButton,
  pickFile,
  TEXT,
  UploadProgress,
  SaveBtn,
} from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import {
  ErrorNote,
  HStack,
  IconCamera,
  IconUpload,
  IconX,
  NoteBlock,
  Picture,
} from '@/design-system';
import { RADIUS, SP } from '@/design-system/theme';

import type { Slot } from './slots';
import { useImageSlot } from './use-image-slot';

const pickPicture = () => pickFile('image', { quality: 0.9, name: 'image', type: 'image/png' });

interface ImageSlotProps {
  slot: Slot;
  savedUrl: string | undefined;
  /** The read behind `savedUrl`. */
  read: ReadStatus;
  /** Shown in the preview without a picture; the slot's empty hint by default. */
  emptyPreview?: ReactNode;
}

export function ImageSlot({ slot, savedUrl = '', read, emptyPreview }: ImageSlotProps) {
  const t = useT();
  const state = useImageSlot(slot, savedUrl, read);
  const { file, percent, previewUri, saving, removal } = state;
  const { busy } = saving;

  const emptyHint = t(slot.emptyHint);
  const savedLine = savedUrl ? t('Админаас тавьсан зураг.') : emptyHint;

  return (
    <ACard role="form" aria-label={t(slot.title)} style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={TEXT.heading}>
          {t(slot.title)}
        </Text>
        <Text style={TEXT.meta}>{t(slot.where)}</Text>
      </View>
      <View style={[styles.preview, { backgroundColor: slot.ground }]}>
        {previewUri ? (
          <Picture uri={previewUri} fit="contain" style={styles.picture} />
        ) : (
          (emptyPreview ?? <Text style={[TEXT.prose, styles.hint]}>{emptyHint}</Text>)
        )}
      </View>
      <Text style={TEXT.meta}>
        {file ? t('Шинэ зураг сонгогдсон — хадгалаагүй байна.') : savedLine}
      </Text>

      <AdminField label={t('Зураг')}>
        <HStack wrap gap={SP.sm}>
          <PickButton
            tone="ink"
            leadingIcon={IconCamera}
            disabled={busy}
            pick={pickPicture}
            onPick={state.pick}
          >
            {t('Зураг сонгох')}
          </PickButton>
          {file ? (
            <AdminBtn tone="ghost" leadingIcon={IconX} disabled={busy} onPress={state.dropFile}>
              {t('Болих')}
            </AdminBtn>
          ) : null}
        </HStack>
      </AdminField>
      {percent === null ? null : <UploadProgress pct={percent} onGiveUp={state.giveUp} />}
      <AdminField label={t('Эсвэл зургийн хаяг (URL)')}>
        <AdminInput
          autoCapitalize="none"
          placeholder="https://…"
          editable={!busy && !file}
          {...state.bind('text')}
        />
      </AdminField>
      <NoteBlock tone="green" icon={IconCamera}>
        {t(slot.advice)}
      </NoteBlock>
      <ErrorNote>{state.error}</ErrorNote>

      <ButtonRow>
        <SaveBtn
          leadingIcon={IconUpload}
          disabled={!state.changed || !read.confirmed}
          busy={busy}
          onPress={saving.run}
        />
        {savedUrl ? (
          <AdminBtn
            tone="red"
            disabled={busy || !read.confirmed}
            onPress={() => removal.open(savedUrl)}
          >
            {t('Устгах')}
          </AdminBtn>
        ) : null}
      </ButtonRow>
      <ConfirmModal
        {...removal.modal}
        title={t('Зургийг устгах уу?')}
        body={emptyHint}
        confirmTone="red"
        confirmLabel={t('Устгах')}
      />
    </ACard>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  head: { gap: 2 },
  preview: {
    minHeight: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
  },
  picture: { alignSelf: 'stretch', height: 128, backgroundColor: 'transparent' },
  hint: { padding: SP.lg, textAlign: 'center' },
});

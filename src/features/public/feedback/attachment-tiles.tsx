/*
 * Shows the photos attached to a feedback message as square tiles, with an add tile at the end.
 * The list belongs to the caller: adding and removing are reported through callbacks, and the new
 * state comes back in `photos`. A photo without a `key` is still uploading and is drawn under a
 * veil.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { HStack, IconButton, IconCamera, IconX, Picture, RowGuard, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { FEEDBACK_LIMITS } from '@/domain/feedback/records';

import type { Attachment } from './use-attachments';

interface AttachmentTilesProps {
  photos: readonly Attachment[];
  onAdd: () => void;
  onRemove: (id: number) => void;
}

/** The attached photos, then a tile for one more while there is room. */
export function AttachmentTiles({ photos, onAdd, onRemove }: AttachmentTilesProps) {
  const t = useT();
  // Takes the ids in display order, as strings, and the result goes to the guard around each tile.
  // It must be given the same list that is rendered below.
  const moved = useRowsMoved(photos.map(({ id }) => String(id)));

  // Removal goes by photo id rather than position, so it still names the right photo after others
  // have gone. The add tile disappears once the count reaches the limit; below that it shows the
  // progress, for instance 2/5 for two photos if the limit were five.
  return (
    <HStack wrap gap={SP.sm}>
      {photos.map((photo) => (
        <RowGuard key={photo.id} moved={moved}>
          <PhotoTile photo={photo} onRemove={() => onRemove(photo.id)} />
        </RowGuard>
      ))}
      {photos.length < FEEDBACK_LIMITS.photos ? (
        <Tap
          aria-label={t('Зураг хавсаргах')}
          onPress={() => onAdd()}
          style={[styles.tile, styles.add]}
        >
          <IconCamera size={20} color={TOKENS.inkMuted} />
          <Text style={styles.count}>{`${photos.length}/${FEEDBACK_LIMITS.photos}`}</Text>
        </Tap>
      ) : null}
    </HStack>
  );
}

/**
 * One tile in one of two states. Until the upload has set `key`, the veil covers the picture and
 * there is no remove button; afterwards the button takes the veil's place. The test is against
 * undefined, so any other value counts as uploaded.
 */
function PhotoTile({ photo, onRemove }: { photo: Attachment; onRemove: () => void }) {
  const t = useT();

  return (
    <View style={styles.tile}>
      <Picture uri={photo.uri} style={StyleSheet.absoluteFill} />
      {photo.key === undefined ? (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Text style={styles.veilText}>{t('Байршуулж…')}</Text>
        </View>
      ) : (
        <IconButton
          icon={IconX}
          label={t('Зураг хасах')}
          size={20}
          iconSize={12}
          color={TOKENS.onBrand}
          background={TOKENS.ink}
          onPress={onRemove}
          style={styles.remove}
        />
      )}
    </View>
  );
}

/**
 * Photo and add tiles share `tile`, so the grid stays even. Its hidden overflow clips the picture
 * and the veil, which fill the tile edge to edge, to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: RADIUS.md,
  },
  add: { gap: 2, borderWidth: 1, borderStyle: 'dashed', borderColor: TOKENS.inkSubtle },
  count: font(11.5, '500', TOKENS.inkMuted),
  veil: { justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.45)' },
  veilText: font(9.5, '600', TOKENS.onBrand, { textAlign: 'center' }),
  remove: { position: 'absolute', top: 3, right: 3 },
});

import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { failureMessage } from '@/core/backend/failure';
import { takePhoto } from '@/core/device/pick-image';
import { useT } from '@/core/language/use-t';
import { useR2Url } from '@/core/uploads/use-r2-url';
import { IconCamera, Picture, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { uploadEvidencePhoto } from '@/domain/settlement/evidence';

/** Empty, uploading (a preview only) or uploaded (with `path`, the storage key), perhaps long ago. */
export interface EvidencePhotoState {
  path?: string;
  previewUrl?: string;
  uploading?: boolean;
}

interface EvidenceTileProps {
  label: string;
  photo: EvidencePhotoState;
  /** Called after an upload, so it must merge into the owner's latest state. */
  onChange: (photo: EvidencePhotoState) => void;
  onError: (message: string) => void;
}

/** Takes the evidence photo of one weighed line and uploads it at once. */
export function EvidenceTile({ label, photo, onChange, onError }: EvidenceTileProps) {
  const t = useT();
  const latestShot = useRef(0);
  const storedUrl = useR2Url(photo.previewUrl ? undefined : photo.path);
  const taken = photo.previewUrl ?? photo.path;

  async function capture() {
    const file = await takePhoto();
    if (!file) return;
    // A retake may overtake the upload before it, which must then stay silent.
    const shot = ++latestShot.current;
    onChange({ previewUrl: file.uri, uploading: true });
    try {
      const path = await uploadEvidencePhoto(file);
      if (shot === latestShot.current) onChange({ path, previewUrl: file.uri, uploading: false });
    } catch (failure) {
      if (shot !== latestShot.current) return;
      onChange({});
      throw failure;
    }
  }

  const report = (failure: unknown) =>
    onError(t(failureMessage(failure, 'Зураг байршуулахад алдаа гарлаа.')));

  return (
    <Tap
      aria-label={`${t('Зураг')}: ${label}`}
      aria-busy={photo.uploading}
      onPress={() => capture().catch(report)}
      style={[styles.tile, !taken && styles.empty]}
    >
      {taken ? (
        <>
          <Picture uri={photo.previewUrl ?? storedUrl} style={StyleSheet.absoluteFill} />
          <View style={styles.tag}>
            <Text numberOfLines={1} style={styles.tagText}>
              {photo.uploading ? t('Байршуулж…') : label}
            </Text>
          </View>
        </>
      ) : (
        <>
          <IconCamera size={22} color={TOKENS.inkMuted} />
          <Text numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: { width: '100%', height: 102, overflow: 'hidden', borderRadius: RADIUS.md },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: SP.sm,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: TOKENS.inkSubtle,
    backgroundColor: TOKENS.card,
  },
  label: { ...TYPE.mutedXs, textAlign: 'center' },
  tag: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    maxWidth: '88%',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  tagText: font(10.5, '500', TOKENS.onBrand),
});

import { StyleSheet, Text, View } from 'react-native';

import type { LocalFile } from '@/core/device/local-file';
import { useT } from '@/core/language/use-t';
import { useRowsMoved } from '@/core/use-rows-moved';
import { HStack, IconButton, IconCamera, IconX, Picture, RowGuard, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { FormLabel } from '@/widgets/pickers/form-label';

import { HAUL_MAX_PHOTOS } from './use-haul-form';

interface HaulPhotosProps {
  photos: readonly LocalFile[];
  onAdd: () => void;
  onRemove: (index: number) => void;
}

/** The photos of the waste, followed by a tile for one more while there is room. */
export function HaulPhotos({ photos, onAdd, onRemove }: HaulPhotosProps) {
  const t = useT();
  const moved = useRowsMoved(photos.map(({ uri }) => uri));

  return (
    <View>
      <FormLabel hint={`${photos.length}/${HAUL_MAX_PHOTOS}`}>{t('Зураг')}</FormLabel>
      <HStack wrap gap={5}>
        {photos.map(({ uri }, index) => {
          const name = `${t('Зураг')} ${index + 1}`;
          return (
            <RowGuard key={index} moved={moved}>
              <Picture uri={uri} label={name} style={styles.tile} />
              <IconButton
                icon={IconX}
                label={`${t('Устгах')}: ${name}`}
                size={22}
                iconSize={13}
                color={TOKENS.onBrand}
                background={TOKENS.ink}
                onPress={() => onRemove(index)}
                style={styles.remove}
              />
            </RowGuard>
          );
        })}
        {photos.length < HAUL_MAX_PHOTOS ? (
          <Tap onPress={() => onAdd()} style={[styles.tile, styles.add]}>
            <IconCamera size={20} color={TOKENS.inkMuted} />
            <Text style={styles.addLabel}>{t('Нэмэх')}</Text>
          </Tap>
        ) : null}
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 76, height: 76, borderRadius: RADIUS.md },
  remove: { position: 'absolute', top: SP.xs, right: SP.xs },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.xs,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: TOKENS.inkSubtle,
    backgroundColor: TOKENS.card,
  },
  addLabel: font(12, '500', TOKENS.inkMuted),
});

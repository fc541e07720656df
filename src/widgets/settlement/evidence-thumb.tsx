import { StyleSheet, Text, View } from 'react-native';

import { useR2Url } from '@/core/uploads/use-r2-url';
import { ImagePlaceholder, Picture } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface EvidenceThumbProps {
  /** A storage key, or a web address. */
  path: string | undefined;
  label: string;
  height?: number;
}

/** A stored photo with its caption, as wide as its slot. */
export function EvidenceThumb({ path, label, height = 92 }: EvidenceThumbProps) {
  const uri = useR2Url(path);

  return (
    <View style={styles.thumb}>
      {uri ? (
        <Picture uri={uri} label={label} style={[styles.picture, { height }]} />
      ) : (
        <ImagePlaceholder label={label} height={height} />
      )}
      <Text numberOfLines={1} style={styles.caption}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  thumb: { width: '100%', gap: SP.xs },
  picture: { borderRadius: RADIUS.sm },
  caption: { ...TYPE.hintSm, color: TOKENS.inkMuted },
});

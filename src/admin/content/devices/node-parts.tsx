import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconImage, Picture, StatusPill } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';

/** A node's picture, small and cropped to a square. */
export function Thumb({ uri }: { uri: string | undefined }) {
  return (
    <Picture
      uri={uri}
      fallback={<IconImage size={20} color={TOKENS.inkSubtle} />}
      style={styles.thumb}
    />
  );
}

export function ActivePill({ active }: { active: boolean }) {
  const t = useT();
  return (
    <StatusPill tone={active ? 'green' : 'neutral'}>
      {active ? t('Идэвхтэй') : t('Идэвхгүй')}
    </StatusPill>
  );
}

const styles = StyleSheet.create({
  thumb: { width: 56, height: 56, borderRadius: RADIUS.md },
});

import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Picture, Tap } from '@/design-system';
import { RADIUS, roleAccent, SP, TOKENS } from '@/design-system/theme';
import { introPosterUrl } from '@/domain/media/media-links';
import { useLandingStats } from '@/domain/platform/queries';

import { IntroOverlay } from './intro-overlay';
import { VideoPlayer } from './video-player';

interface IntroVideoCardProps {
  /** "soh" is an organisation that runs a residential complex. */
  audience: 'regular' | 'org' | 'soh' | 'center';
  /** Overrides the margins that it has on a home. */
  style?: StyleProp<ViewStyle>;
}

/** The picture or video that staff chose for a kind of account's home; nothing when there is none. */
export function IntroVideoCard({ audience, style }: IntroVideoCardProps) {
  const t = useT();
  const { introMedia, introAutoPlayEnabled } = useLandingStats().stats;
  const [started, setStarted] = useState(false);
  const item = introMedia[audience];
  if (!item) return null;

  const { kind, url, title, durationLabel } = item;

  if (kind === 'image') {
    return (
      <View style={[styles.frame, styles.raised, style]}>
        <Picture uri={url} style={styles.picture} />
        {title ? <IntroOverlay title={title} /> : null}
      </View>
    );
  }

  if (started || (kind === 'video' && introAutoPlayEnabled)) {
    return (
      <View style={[styles.frame, style]}>
        <VideoPlayer src={url} title={title} radius={18} autoPlay />
      </View>
    );
  }

  const poster = introPosterUrl(item);

  return (
    <Tap
      aria-label={title || t('Танилцуулга видео')}
      onPress={() => setStarted(true)}
      style={[styles.frame, styles.raised, style]}
    >
      <Picture uri={poster} style={[styles.picture, poster === null && styles.noPoster]} />
      <IntroOverlay
        title={title}
        durationLabel={durationLabel}
        playColor={roleAccent(audience === 'soh' ? 'org' : audience).fg}
      />
    </Tap>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: SP.xl, marginHorizontal: SP.xl, overflow: 'hidden', borderRadius: RADIUS.lg },
  raised: { boxShadow: '0 6px 14px rgba(26,26,26,0.16)' },
  picture: { aspectRatio: 16 / 9 },
  noPoster: { backgroundColor: TOKENS.brand },
});

import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { NativeVideo } from '@/core/device/native-video';
import type { PlayerHandle } from '@/core/device/native-video-props';
import { useT } from '@/core/language/use-t';
import { playableVideoUrl, youtubeId } from '@/domain/media/media-links';

import { HostedVideo } from './hosted-video';

interface VideoPlayerProps {
  src: string;
  title?: string;
  radius?: number;
  /** Stays empty for a video of the video host, which only its own controls drive. */
  playerRef?: Ref<PlayerHandle>;
  autoPlay?: boolean;
  /** Shows only the frame: a player starts to buffer as soon as it exists. */
  deferred?: boolean;
}

/** Plays a stored link in a 16:9 frame: in the video host's player if it is theirs, else natively. */
export function VideoPlayer({
  src,
  title,
  radius = 12,
  playerRef,
  autoPlay = false,
  deferred = false,
}: VideoPlayerProps) {
  const t = useT();
  const [laidOut, setLaidOut] = useState(false);
  const videoId = youtubeId(src);

  return (
    <View
      onLayout={({ nativeEvent }) => nativeEvent.layout.height > 0 && setLaidOut(true)}
      style={[styles.frame, { borderRadius: radius }]}
    >
      {videoId === null && src && !deferred ? (
        <NativeVideo
          ref={playerRef}
          uri={playableVideoUrl(src)}
          title={title}
          autoPlay={autoPlay}
        />
      ) : null}
      {videoId !== null && laidOut && !deferred ? (
        <HostedVideo videoId={videoId} title={title || t('Видео')} autoPlay={autoPlay} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden', backgroundColor: '#000000' },
});

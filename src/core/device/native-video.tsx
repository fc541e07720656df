import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

import type { NativeVideoProps } from './native-video-props';

/** The device's own player with its controls, filling its parent. */
export function NativeVideo({ uri, title, autoPlay, ref }: NativeVideoProps) {
  const player = useVideoPlayer(title ? { uri, metadata: { title } } : { uri });

  useImperativeHandle(ref, () => ({ play: () => player.play(), pause: () => player.pause() }), [
    player,
  ]);

  useEffect(() => {
    if (autoPlay) player.play();
  }, [player, autoPlay]);

  return (
    <VideoView
      player={player}
      contentFit="contain"
      nativeControls
      fullscreenOptions={{ enable: true }}
      // The default surface is rendered outside the view tree, where rounded corners do not clip
      // it.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}

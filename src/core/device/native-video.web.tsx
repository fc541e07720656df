import { useEffect, useImperativeHandle, useRef } from 'react';

import type { NativeVideoProps } from './native-video-props';

const VIDEO_STYLE = { position: 'absolute', width: '100%', height: '100%' } as const;

/** A browser refuses to play before the first touch; the controls are there for that. */
function play(video: HTMLVideoElement | null) {
  video?.play().catch(() => {});
}

/** The browser's own player with its controls, filling its parent. */
export function NativeVideo({ uri, title, autoPlay, ref }: NativeVideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(
    ref,
    () => ({ play: () => play(video.current), pause: () => video.current?.pause() }),
    [],
  );

  useEffect(() => {
    if (autoPlay) play(video.current);
  }, [uri, autoPlay]);

  return <video ref={video} src={uri} title={title} controls playsInline style={VIDEO_STYLE} />;
}

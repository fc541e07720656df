import type { Ref } from 'react';

export interface PlayerHandle {
  play: () => void;
  pause: () => void;
}

export interface NativeVideoProps {
  /** An MP4 file, an HLS playlist or a DASH manifest. */
  uri: string;
  title?: string;
  /** Plays once shown, and again for a new video. Turning it off pauses nothing. */
  autoPlay: boolean;
  ref?: Ref<PlayerHandle>;
}

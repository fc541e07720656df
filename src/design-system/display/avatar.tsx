import { Text } from 'react-native';

import { TONES, type Tone } from '@/design-system/theme/accents';
import { font, RADIUS } from '@/design-system/theme/tokens';

import { Picture } from './picture';

export type AvatarTone = Exclude<Tone, 'brand' | 'neutral' | 'red'>;

interface AvatarProps {
  initials?: string;
  size?: number;
  tone?: AvatarTone;
  src?: string | null;
}

/** A round picture, or initials on a tinted disc. */
export function Avatar({ initials, size = 32, tone = 'green', src }: AvatarProps) {
  const { fg, soft } = TONES[tone];
  const letters = (
    <Text style={font(size * 0.36, '500', fg, { letterSpacing: -0.2 })}>{initials}</Text>
  );

  return (
    <Picture
      uri={src}
      label={initials || 'avatar'}
      fallback={src ? null : letters}
      style={{ width: size, height: size, borderRadius: RADIUS.pill, backgroundColor: soft }}
    />
  );
}

import { View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';
import { IconStar } from '@/design-system/icons';
import { TOKENS } from '@/design-system/theme/tokens';

import { Tap } from './tap';

const SCORES = [1, 2, 3, 4, 5];

interface StarRatingProps {
  value: number;
  /** Makes each star a button. */
  onPick?: (score: number) => void;
  size?: number;
  gap?: number;
  color?: string;
  emptyColor?: string;
}

/** Five stars that show a score or, with `onPick`, ask for one. */
export function StarRating({
  value,
  onPick,
  size = 20,
  gap = 4,
  color = TOKENS.amber,
  emptyColor = TOKENS.inkSubtle,
}: StarRatingProps) {
  const t = useT();
  const name = (score: number) => `${score} ${t('од', score)}`;
  const star = (score: number) => (
    <IconStar
      key={score}
      size={size}
      strokeWidth={1.6}
      color={score <= value ? color : emptyColor}
      fill={score <= value ? color : 'transparent'}
    />
  );

  if (!onPick) {
    return (
      <View accessible accessibilityRole="image" aria-label={name(value)}>
        <HStack gap={gap}>{SCORES.map(star)}</HStack>
      </View>
    );
  }

  return (
    <HStack gap={gap}>
      {SCORES.map((score) => (
        <Tap
          key={score}
          aria-label={name(score)}
          aria-selected={score === value}
          hitSlop={4}
          onPress={() => onPick(score)}
          pressedOpacity={0.6}
        >
          {star(score)}
        </Tap>
      ))}
    </HStack>
  );
}

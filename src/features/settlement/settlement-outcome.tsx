import { StyleSheet, View } from 'react-native';

import { IconBadge, IconClock } from '@/design-system';
import { BigCheck } from '@/design-system/form-kit/big-check';
import { SP, TONES } from '@/design-system/theme';

import { Headline } from './captions';

const DISC_SIZE = 88;

interface SettlementOutcomeProps {
  /** A green tick once the money has moved, else an amber clock. */
  paid?: boolean;
  title: string;
  text: string;
}

/** Where a settlement has got to, in the middle of the screen. */
export function SettlementOutcome({ paid, title, text }: SettlementOutcomeProps) {
  return (
    <View aria-live="polite" style={styles.outcome}>
      {paid ? (
        <BigCheck size={DISC_SIZE} />
      ) : (
        <IconBadge icon={IconClock} accent={TONES.amber} size={DISC_SIZE} iconSize={40} />
      )}
      <Headline title={title} text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  outcome: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SP.xl,
    padding: SP.lg,
  },
});

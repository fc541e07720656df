import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { IconBadge, IconClock, IconStar, PrimaryButton } from '@/design-system';
import { BigCheck } from '@/design-system/form-kit/big-check';
import { roleAccent, SP, TOKENS, TONES } from '@/design-system/theme';
import type { SettlementRef } from '@/domain/settlement/calls';
import { ratingHref, type PartyRole } from '@/domain/settlement/links';

import { Headline } from './captions';

const DISC_SIZE = 88;

interface OutcomeProps {
  /** A green tick once the money has moved, else an amber clock. */
  paid?: boolean;
  title: string;
  text: string;
}

/** Where a settlement has got to, in the middle of the screen. */
export function Outcome({ paid, title, text }: OutcomeProps) {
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

/** Leads from a paid settlement to the rating of the other side. */
export function RateButton({ rater, ...settlement }: SettlementRef & { rater: PartyRole }) {
  const t = useT();
  const { go } = useNav();
  return (
    <PrimaryButton
      accent={roleAccent(rater).fg}
      leadingIcon={<IconStar size={18} color={TOKENS.onBrand} />}
      onPress={() => go(ratingHref(rater, settlement))}
    >
      {t('Үнэлгээ өгөх')}
    </PrimaryButton>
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

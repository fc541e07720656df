import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtShortDate } from '@/core/format/dates';
import { groupDigits } from '@/core/format/numbers';
import { HStack, IconChevronRight, IconStar, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { ChildHandin } from '@/domain/school/records';
import { HandinAmount, HandinSummary } from '@/widgets/school/handin-summary';
import { schoolStyles } from '@/widgets/school/styles';

interface PupilHandinRowProps {
  handin: ChildHandin;
  first: boolean;
  onOpen?: (handin: ChildHandin) => void;
}

/** A hand-in as the pupil sees it: where, what, and the cash and points it brought. */
export const PupilHandinRow = memo(function PupilHandinRow({
  handin,
  first,
  onOpen,
}: PupilHandinRowProps) {
  const style = [schoolStyles.row, !first && schoolStyles.divided];
  const content = (
    <>
      <HandinSummary
        handin={handin}
        title={handin.schoolName}
        when={fmtShortDate(handin.createdAt)}
      />
      <View style={styles.earnings}>
        <HandinAmount handin={handin} voidedColor={TOKENS.inkSubtle} />
        {handin.points > 0 ? (
          <HStack gap={3} style={styles.chip}>
            <IconStar size={12} color={TOKENS.gold} fill={TOKENS.goldFill} />
            <Text style={styles.points}>{`+${groupDigits(handin.points)}`}</Text>
          </HStack>
        ) : null}
      </View>
    </>
  );

  if (!onOpen) return <View style={style}>{content}</View>;
  return (
    <Tap pressedOpacity={0.75} onPress={() => onOpen(handin)} style={style}>
      {content}
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Tap>
  );
});

const styles = StyleSheet.create({
  earnings: { alignItems: 'flex-end', gap: SP.xs },
  chip: {
    paddingVertical: 2,
    paddingHorizontal: 7,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.goldSoft,
  },
  points: { ...TYPE.tagSm, color: TOKENS.amber },
});

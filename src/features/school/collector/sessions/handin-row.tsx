import { memo } from 'react';
import { View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Tap } from '@/design-system';
import { TOKENS } from '@/design-system/theme';
import { timeLabel } from '@/domain/school/labels';
import type { ChildHandin } from '@/domain/school/records';
import { HandinAmount, HandinSummary } from '@/widgets/school/handin-summary';
import { schoolStyles } from '@/widgets/school/styles';

interface HandinRowProps {
  handin: ChildHandin;
  first: boolean;
  /** Makes the row pressable unless the hand-in is voided. */
  onVoid?: (handin: ChildHandin) => void;
}

/** A hand-in as those who record it see it. */
export const HandinRow = memo(function HandinRow({ handin, first, onVoid }: HandinRowProps) {
  const t = useT();
  const style = [schoolStyles.row, !first && schoolStyles.divided];
  const content = (
    <>
      <HandinSummary
        handin={handin}
        title={handin.childName || t('Нэргүй')}
        when={timeLabel(handin.createdAt)}
      />
      <HandinAmount handin={handin} voidedColor={TOKENS.inkMuted} />
    </>
  );

  if (!onVoid || handin.status === 'voided') return <View style={style}>{content}</View>;
  return (
    <Tap pressedOpacity={0.7} onPress={() => onVoid(handin)} style={style}>
      {content}
    </Tap>
  );
});

import type { StyleProp, ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { StatusPill } from '@/design-system';
import { PAYOUT_STATUS } from '@/domain/wallet/payout-reports';
import type { PayoutStatus } from '@/domain/wallet/records';

interface PayoutStatusPillProps {
  status: PayoutStatus | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Where a payout stands; nothing when that is not known. */
export function PayoutStatusPill({ status, style }: PayoutStatusPillProps) {
  const t = useT();
  if (!status) return null;

  const { label, tone } = PAYOUT_STATUS[status];
  return (
    <StatusPill tone={tone} dot style={style}>
      {t(label)}
    </StatusPill>
  );
}

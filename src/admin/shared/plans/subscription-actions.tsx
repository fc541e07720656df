import { AdminBtn, type AdminBtnTone } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { SP } from '@/design-system/theme';

import { PLAN_MODES, type PlanMode } from './plan-change';
import type { PlanHolder } from './records';
import type { PlanDialogState } from './use-plan-dialog';

const BUTTONS: { mode: PlanMode; tone: AdminBtnTone }[] = [
  { mode: 'grant', tone: 'green' },
  { mode: 'expiry', tone: 'ghost' },
  { mode: 'cancel', tone: 'red' },
];

interface SubscriptionActionsProps {
  holder: PlanHolder;
  /** The plan is not known yet. */
  loading?: boolean;
  onOpen: PlanDialogState['open'];
}

/** The buttons that open the screen's `PlanDialog` for one account. */
export function SubscriptionActions({ holder, loading, onOpen }: SubscriptionActionsProps) {
  const t = useT();

  return (
    <HStack wrap gap={SP.sm}>
      {BUTTONS.map(({ mode, tone }) => (
        <AdminBtn
          key={mode}
          tone={tone}
          size="sm"
          disabled={loading || !PLAN_MODES[mode].fits(holder.sub)}
          onPress={() => onOpen(holder, mode)}
        >
          {t(PLAN_MODES[mode].label)}
        </AdminBtn>
      ))}
    </HStack>
  );
}

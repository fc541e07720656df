import { AdminScreen, AppBarAction } from '@/admin/kit';
import { clockTime } from '@/core/format/calendar';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { IconRefresh } from '@/design-system';

import { AdminActivityFeed } from './admin-activity-feed';
import { CollectedCard, MoneyFlowCard } from './money-cards';
import { useDashboardFigures } from './queries';
import { QueueCards } from './queue-cards';
import { RecentTransactions } from './recent-transactions';
import { UsersCard } from './users-card';

/** "12 сар 17 · 09:05" */
const stamp = (t: Translate, time: Date) =>
  `${time.getMonth() + 1} ${t('сар')} ${time.getDate()} · ${clockTime(time)}`;

export function AdminDashboard() {
  const t = useT();
  const { queues, moneyFlow, collected, users, readAt, refresh } = useDashboardFigures();

  return (
    <AdminScreen
      hideBack
      title={t('Хяналтын самбар')}
      subtitle={stamp(t, readAt)}
      actions={<AppBarAction icon={IconRefresh} label={t('Дахин ачаалах')} onPress={refresh} />}
    >
      <QueueCards read={queues} />
      <MoneyFlowCard read={moneyFlow} />
      <CollectedCard read={collected} />
      <UsersCard read={users} />
      <RecentTransactions />
      <AdminActivityFeed />
    </AdminScreen>
  );
}

import { useT } from '@/core/language/use-t';

import { ReadError } from '../held-rows';
import { SectionTitle } from '../section';
import { TabListScreen, type TabProps } from '../tab-screen';
import { AccountCard } from './account-card';
import { NewCollectorCard } from './new-collector-card';
import { PasswordResetCard } from './password-reset-card';
import { useCollectors } from './queries';
import { useAccountPasswordReset } from './use-account-password-reset';

/** Collectors hand out cash and grant points, so only staff create their accounts. */
export function StaffTab({ tabs }: TabProps) {
  const t = useT();
  const { rows: collectors, ...read } = useCollectors();
  const reset = useAccountPasswordReset();
  const held = collectors.length > 0;

  return (
    <TabListScreen
      tabs={tabs}
      header={
        <>
          <NewCollectorCard />
          <SectionTitle title={t('Бүртгэгчид')} />
          {held ? <ReadError read={read} /> : null}
        </>
      }
      separate
      read={held ? undefined : read}
      rows={collectors}
      keyOf={({ uid }) => uid}
      renderRow={(collector) => (
        <AccountCard account={collector} detail={collector.email} onPassword={reset.open} />
      )}
      empty={t('Бүртгэгч хараахан алга.')}
      footer={<PasswordResetCard reset={reset} />}
    />
  );
}

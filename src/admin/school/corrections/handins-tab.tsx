import { useT } from '@/core/language/use-t';

import { ReadError } from '../held-rows';
import { TabListScreen, type TabProps } from '../tab-screen';
import { ChooserCard } from './chooser-card';
import { HandinRow } from './handin-row';
import { useCorrections } from './use-corrections';
import { VoidDialog } from './void-dialog';

/** Voids hand-ins that were recorded wrongly. */
export function HandinsTab({ tabs }: TabProps) {
  const t = useT();
  const { chooser, chosen, handins, read, voiding } = useCorrections();
  const held = handins.length > 0;

  return (
    <TabListScreen
      tabs={tabs}
      header={
        <>
          <ChooserCard {...chooser} />
          {held ? <ReadError read={read} /> : null}
        </>
      }
      read={chosen && !held ? read : undefined}
      rows={handins}
      keyOf={({ handinId }) => handinId}
      renderRow={(handin) => <HandinRow handin={handin} onVoid={voiding.open} />}
      empty={chosen ? t('Тушаалт алга.') : null}
    >
      <VoidDialog dialog={voiding} />
    </TabListScreen>
  );
}

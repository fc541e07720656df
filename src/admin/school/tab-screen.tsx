import type { ComponentProps, ReactNode } from 'react';

import { AdminListScreen, AdminScreen, OptionChips } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

const TABS = [
  { value: 'record', label: 'Бүртгэх' },
  { value: 'children', label: 'Сурагчид' },
  { value: 'handins', label: 'Тушаалт засах' },
  { value: 'staff', label: 'Бүртгэгчид' },
] as const;

export type TabId = (typeof TABS)[number]['value'];

export interface TabProps {
  tabs: { value: TabId; onChange: (tab: TabId) => void };
}

function useTitles() {
  const t = useT();
  return { title: t('Сурагчийн хөтөлбөр'), subtitle: t('Бүртгэл, сурагчид, ажилтан') };
}

interface TabScreenProps extends TabProps {
  children: ReactNode;
}

/** The programme's page around one tab. */
export function TabScreen({ tabs, children }: TabScreenProps) {
  return (
    <AdminScreen {...useTitles()}>
      <OptionChips options={TABS} {...tabs} />
      {children}
    </AdminScreen>
  );
}

type TabListScreenProps<Row> = TabProps &
  Omit<ComponentProps<typeof AdminListScreen<Row>>, 'title'>;

/** The same page around a tab whose list can grow long. */
export function TabListScreen<Row>({ tabs, header, ...list }: TabListScreenProps<Row>) {
  return (
    <AdminListScreen
      {...useTitles()}
      {...list}
      header={
        <>
          <OptionChips options={TABS} {...tabs} />
          {header}
        </>
      }
    />
  );
}

import { useState } from 'react';

import { ChildrenTab } from './accounts/children-tab';
import { StaffTab } from './accounts/staff-tab';
import { HandinsTab } from './corrections/handins-tab';
import { RecordTab } from './recording/record-tab';
import type { TabId } from './tab-screen';

const TAB_SCREENS = {
  record: RecordTab,
  children: ChildrenTab,
  handins: HandinsTab,
  staff: StaffTab,
};

/**
 * The staff's work in the school programme. Only the chosen tab is mounted, so switching resets it.
 */
export function ChildrenAdmin() {
  const [value, onChange] = useState<TabId>('record');
  const Tab = TAB_SCREENS[value];

  return <Tab tabs={{ value, onChange }} />;
}

import { RoleTabs } from '@/shell/layouts/role-tabs';

export default function CtrTabsLayout() {
  return <RoleTabs role="ctr" />;
}

import { RoleTabs } from '@/shell/layouts/role-tabs';

export default function CollectorTabsLayout() {
  return <RoleTabs role="collector" />;
}

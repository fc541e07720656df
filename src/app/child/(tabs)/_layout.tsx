import { RoleTabs } from '@/shell/layouts/role-tabs';

export default function ChildTabsLayout() {
  return <RoleTabs role="child" />;
}

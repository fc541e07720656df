import { RoleTabs } from '@/shell/layouts/role-tabs';

export default function UserTabsLayout() {
  return <RoleTabs role="user" />;
}

import { RoleTabs } from '@/shell/layouts/role-tabs';

export default function OrgTabsLayout() {
  return <RoleTabs role="org" />;
}

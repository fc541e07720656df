import { Tabs, type BottomTabBarProps } from 'expo-router/js-tabs';
import { enableScreens, screensEnabled } from 'react-native-screens';

import type { RoleGroup } from '@/core/navigation/role-groups';
import { TOKENS } from '@/design-system/theme/tokens';
import { RoleTabBar } from '@/widgets/tab-bar/role-tab-bar';

import { screenLayout } from './screen-boundary';

// As on Android, a browser then hides the tabs out of focus instead of stacking them beneath.
if (!screensEnabled()) enableScreens();

const TAB_OPTIONS = { headerShown: false, sceneStyle: { backgroundColor: TOKENS.bg } };

/** The tab navigator of a role group. Routes of its folder that the bar lacks are hidden tabs. */
export function RoleTabs({ role }: { role: RoleGroup }) {
  return (
    <Tabs
      backBehavior="history"
      screenLayout={screenLayout}
      screenOptions={TAB_OPTIONS}
      tabBar={({ state, navigation }) => (
        <BoundBar role={role} state={state} navigation={navigation} />
      )}
    />
  );
}

type BoundBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & { role: RoleGroup };

function BoundBar({ role, state, navigation }: BoundBarProps) {
  const focusedRoute = state.routes[state.index]?.name;

  function press(name: string) {
    const route = state.routes.find((candidate) => candidate.name === name);
    if (!route) return;
    // A stack inside the focused tab handles this by returning to its first screen.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (name !== focusedRoute && !event.defaultPrevented) navigation.navigate(name);
  }

  return <RoleTabBar role={role} focusedRoute={focusedRoute} onTabPress={press} />;
}

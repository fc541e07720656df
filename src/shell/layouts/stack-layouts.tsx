import { Stack, type NativeStackNavigationOptions } from 'expo-router';

import { HOME_TAB, TABS_ROUTE } from '@/core/navigation/role-groups';
import { TOKENS } from '@/design-system/theme/tokens';

import { screenLayout } from './screen-boundary';

/**
 * The options of every stack's screens: they render their own header and swipe back from anywhere.
 */
export const STACK_OPTIONS = {
  headerShown: false,
  gestureEnabled: true,
  fullScreenGestureEnabled: true,
  contentStyle: { backgroundColor: TOKENS.bg },
} satisfies NativeStackNavigationOptions;

/** Puts a group's tabs beneath whichever of its screens is opened first. */
export const GROUP_SETTINGS = { anchor: TABS_ROUTE };

/** Puts a tab's list beneath its details. */
export const LIST_SETTINGS = { anchor: HOME_TAB };

/** A stack of whatever routes its folder holds. */
export function StackLayout() {
  return <Stack screenLayout={screenLayout} screenOptions={STACK_OPTIONS} />;
}

/** The stack of a role group: its tabs, and the screens pushed above them. */
export function GroupLayout() {
  return (
    <Stack screenLayout={screenLayout} screenOptions={STACK_OPTIONS}>
      <Stack.Screen name={TABS_ROUTE} options={{ gestureEnabled: false }} />
    </Stack>
  );
}

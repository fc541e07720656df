import { Stack } from 'expo-router';
import { useRouteNode } from 'expo-router/build/Route';
import { memo } from 'react';

import type { AccountFacts } from '../gate/account-facts';
import { allowsSwipeBack, mayEnter, sectionOf } from '../gate/sections';
import { screenLayout } from './screen-boundary';
import { STACK_OPTIONS } from './stack-layouts';

const screenOptions = ({ route }: { route: { name: string } }) => ({
  ...STACK_OPTIONS,
  gestureEnabled: allowsSwipeBack(sectionOf(route.name)),
});

/** The stack of every section. A new top-level route falls under `mayEnter` without being listed. */
export function RootStack({ account, section }: { account: AccountFacts; section?: string }) {
  const routes = useRouteNode()?.children.map(({ route }) => route) ?? [];
  const closed = routes.filter((name) => !mayEnter(sectionOf(name), account, section));
  return <GuardedStack closed={closed} />;
}

// The gate renders with every read that it follows; this only when a section opens or closes.
const GuardedStack = memo(
  function GuardedStack({ closed }: { closed: string[] }) {
    return (
      <Stack screenLayout={screenLayout} screenOptions={screenOptions}>
        {/* First, so that it is what remains when the section in view closes. */}
        <Stack.Screen name="index" />
        <Stack.Protected guard={false}>
          {closed.map((name) => (
            <Stack.Screen key={name} name={name} />
          ))}
        </Stack.Protected>
      </Stack>
    );
  },
  (before, after) => String(before.closed) === String(after.closed),
);

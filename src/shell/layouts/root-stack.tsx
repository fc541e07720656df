import { Stack, useSitemap } from 'expo-router';
import { memo } from 'react';

import type { AccountFacts } from '../gate/account-facts';
import { allowsSwipeBack, mayEnter, sectionOf } from '../gate/sections';
import { screenLayout } from './screen-boundary';
import { STACK_OPTIONS } from './stack-layouts';

const screenOptions = ({ route }: { route: { name: string } }) => ({
  ...STACK_OPTIONS,
  gestureEnabled: allowsSwipeBack(sectionOf(route.name)),
});

/** "./user/_layout.tsx" is the route "user", "./news/index.tsx" the route "news/index". */
const routeName = (file: string) => file.replace(/^\.\/|(\/_layout)?\.tsx$/g, '');

/** The stack of every section. A new top-level route falls under `mayEnter` without being listed. */
export function RootStack({ account, section }: { account: AccountFacts; section?: string }) {
  const routes = useSitemap()?.children.map(({ contextKey }) => routeName(contextKey)) ?? [];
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

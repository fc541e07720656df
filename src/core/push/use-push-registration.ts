import { useEffect, useEffectEvent, useRef } from 'react';

import type { PushData } from '@/core/device/push-service';
import type { RoleGroup } from '@/core/navigation/role-groups';

import { whenReleased } from '../screen-hold';
import { routeForPush } from './notification-href';
import { addPushTapListener, getLaunchPushData, registerPushToken } from './push-messages';

interface Recipient {
  uid: string | undefined;
  group: RoleGroup;
  go: (path: string) => void;
}

/** Registers the device for each account that signs in, and opens what a tapped message is about. */
export function usePushRegistration({ uid, group, go }: Recipient): void {
  const open = useEffectEvent((data: PushData) => go(routeForPush(data, group)));
  const launchHandled = useRef(false);

  useEffect(() => {
    if (uid) void registerPushToken();
  }, [uid]);

  useEffect(() => addPushTapListener((data) => whenReleased(() => open(data))), []);

  // A launch while signed out waits for the sign-in.
  useEffect(() => {
    if (!uid || launchHandled.current) return;
    launchHandled.current = true;
    const data = getLaunchPushData();
    if (data) open(data);
  }, [uid]);
}

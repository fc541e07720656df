import { useRootNavigationState, useSegments } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useClaimsSync } from '@/core/identity/claims-sync';
import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useProfileWait } from '@/core/identity/use-profile-wait';
import { useSessionExpiry } from '@/core/session/use-session-expiry';
import { useToast } from '@/design-system/feedback/toast';
import { BackKeyHold, Coverable } from '@/design-system/sheets/coverable';
import { KeyboardInset } from '@/design-system/sheets/keyboard-inset';
import { TOKENS } from '@/design-system/theme';
import { usePlanMissing } from '@/domain/membership/queries';

import { accountFacts, hasWallet } from './gate/account-facts';
import { GateRedirect } from './gate/gate-redirect';
import { gateRedirect, homeSection } from './gate/root-gate';
import { topColor } from './gate/sections';
import { useAddressGuessed } from './gate/use-address-guessed';
import { RootStack } from './layouts/root-stack';
import { Splash } from './splash';
import { UpdateGate } from './update/update-gate';
import { useBackKeyToHome } from './use-back-key-to-home';
import { usePushOnceSettled } from './use-push-once-settled';
import { WalletPreload } from './wallet-preload';

/** The root stack under the root gate, covered by the splash until the account is known and placed. */
export function RootNavigator() {
  const { user, claims, revoked, landing, loading: identityLoading } = useAuth();
  const { profile, loading: profileLoading } = useUserProfile();
  useClaimsSync(user, claims, profile);
  useSessionExpiry(user?.uid, useToast().info);

  const segments: readonly string[] = useSegments();
  const routerReady = Boolean(useRootNavigationState().key);
  // On Android the segments name a launch link only once the stack has been rendered.
  const stackRendered = useDeferredValue(!identityLoading, false);
  const awaitingProfile = useProfileWait(user?.uid, profileLoading);

  const [section] = segments;
  const account = accountFacts(user && claims, profile);
  const planMissing = usePlanMissing(account.kind === 'business');
  const ready = routerReady && stackRendered && !identityLoading && !awaitingProfile;
  const addressGuessed = useAddressGuessed(segments, ready && !profile);
  const redirect = ready
    ? gateRedirect({ account, revoked, landing, planMissing, addressGuessed, section })
    : null;
  const top = topColor(segments, account, ready);
  usePushOnceSettled(user?.uid, ready && !redirect);
  useBackKeyToHome(ready ? homeSection(account, planMissing) : null);

  return (
    <>
      <StatusBar animated style={top === TOKENS.bg || top === TOKENS.card ? 'dark' : 'light'} />
      <Coverable>
        <SafeAreaView edges={['top']} style={[styles.fill, { backgroundColor: top }]}>
          <KeyboardInset>
            {/* Rendered any sooner, the stack would drop a launch link into a section not yet open. */}
            {identityLoading ? null : <RootStack account={account} section={section} />}
          </KeyboardInset>
        </SafeAreaView>
      </Coverable>
      <BackKeyHold />
      {hasWallet(account) ? <WalletPreload /> : null}
      {redirect ? <GateRedirect href={redirect} /> : null}
      {ready && section ? null : (
        <View style={StyleSheet.absoluteFill}>
          <Splash />
        </View>
      )}
      {ready ? <UpdateGate /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});

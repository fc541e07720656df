import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { watchConnection } from '@/core/connectivity';
import { waitForHistorySteps } from '@/core/device/history-steps';
import { addRowsWhileBusy } from '@/core/device/idle-work';
import { LanguageProvider } from '@/core/language/language-provider';
import { ToastProvider } from '@/design-system/feedback/toast';
import { TourProvider } from '@/widgets/tour/tour-provider';

import { RootNavigator } from './root-navigator';

addRowsWhileBusy();

/** The top of the route tree: what every screen needs, around the root navigator. */
export function RootLayout() {
  useEffect(() => waitForHistorySteps(), []);
  useEffect(watchConnection, []);

  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider>
        <ToastProvider>
          <LanguageProvider>
            <TourProvider>
              <RootNavigator />
            </TourProvider>
          </LanguageProvider>
        </ToastProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
});

import { Stack } from 'expo-router';

import { LanguageProvider } from '@/core/language/language-provider';
import { ToastProvider } from '@/design-system/feedback/toast';
import { TourProvider } from '@/widgets/tour/tour-provider';

/** Only what the home itself asks for: no gate, no splash, no other screen. */
export default function HomeLayout() {
  return (
    <ToastProvider>
      <LanguageProvider>
        <TourProvider>
          <Stack screenOptions={{ headerShown: false }} />
        </TourProvider>
      </LanguageProvider>
    </ToastProvider>
  );
}

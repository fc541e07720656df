import Constants, { ExecutionEnvironment } from 'expo-constants';
import type * as DeviceModule from 'expo-device';
import type * as NotificationsModule from 'expo-notifications';

import type { PushService } from './push-service';

function createService(
  Notifications: typeof NotificationsModule,
  Device: typeof DeviceModule,
): PushService {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });

  async function permitted() {
    const { granted, canAskAgain } = await Notifications.getPermissionsAsync();
    return granted || (canAskAgain && (await Notifications.requestPermissionsAsync()).granted);
  }

  const dataOf = ({ notification }: NotificationsModule.NotificationResponse) =>
    notification.request.content.data ?? {};

  return {
    async token() {
      if (!Device.isDevice) return null;
      // Android shows its permission prompt only once a channel exists.
      await Notifications.setNotificationChannelAsync('default', {
        name: 'Мэдэгдэл',
        importance: Notifications.AndroidImportance.DEFAULT,
        vibrationPattern: [0, 250, 250, 250],
        lightColor: '#E9694A',
      });
      if (!(await permitted())) return null;

      const projectId: string | undefined = Constants.expoConfig?.extra?.eas?.projectId;
      const { data } = await Notifications.getExpoPushTokenAsync(projectId ? { projectId } : {});
      return data || null;
    },

    onTap(listener) {
      const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
        listener(dataOf(response)),
      );
      return () => subscription.remove();
    },

    takeLaunchData() {
      const response = Notifications.getLastNotificationResponse();
      if (!response) return undefined;
      Notifications.clearLastNotificationResponse();
      return dataOf(response);
    },
  };
}

function loadService(): PushService | null {
  if (Constants.executionEnvironment === ExecutionEnvironment.StoreClient) return null;
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- loading throws where push is missing
    return createService(require('expo-notifications'), require('expo-device'));
  } catch {
    return null;
  }
}

let service: PushService | null | undefined;

/** The push-message service, loaded on first use; null where there is none, as in Expo Go. */
export function pushService(): PushService | null {
  if (service === undefined) service = loadService();
  return service;
}

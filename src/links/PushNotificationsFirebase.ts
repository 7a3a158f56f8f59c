import { Platform } from "react-native";
import { type PushMessage, platform, type Subscription } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { pushTokenToFireStore } from "../device/pushTokenToFireStore";
import { appStore } from "../store/appStore";
import { DeepLinkManager } from "./DeepLinkManager";
import { PushNotifications } from "./PushNotifications";

/** The messaging service that both phone systems share. */
export class PushNotificationsFirebase {
  private static subscriptions: Subscription[] = [];
  private static isInitialUsed = false;

  static readonly pushTokenToFireStore = pushTokenToFireStore;

  /** Before the first tabs a pressed notification's link is stored, since the welcome ends with a restart. */
  static keepEarlyLinks(): void {
    PushNotificationsFirebase.subscriptions.push(
      platform.cloudMessaging.onOpened(({ data }) => DeepLinkManager.emitDeepLinkEvent({ url: data?.link })),
    );
  }

  static init(): void {
    const { cloudMessaging } = platform;
    for (const subscription of PushNotificationsFirebase.subscriptions) subscription.remove();
    PushNotificationsFirebase.subscriptions = [
      cloudMessaging.onTokenRefresh((token) => {
        Analytics.trackFirebasePushToken(token);
        void pushTokenToFireStore(String(appStore.getState()?.customer.id ?? ""));
      }),
      cloudMessaging.onMessage(PushNotificationsFirebase.show),
      cloudMessaging.onOpened(({ data }) => PushNotifications.openLink(data?.link, true)),
    ];
    cloudMessaging.getToken().then(Analytics.trackFirebasePushToken, () => undefined);
    // On iOS the notification manager hands out the link of the notification that started the app.
    if (Platform.OS !== "ios") void PushNotificationsFirebase.openInitial();
  }

  private static async openInitial(): Promise<void> {
    if (PushNotificationsFirebase.isInitialUsed) return;
    PushNotificationsFirebase.isInitialUsed = true;
    try {
      const message = await platform.cloudMessaging.getInitial();
      PushNotifications.openLink(message?.data?.link);
    } catch {
      PushNotificationsFirebase.isInitialUsed = false;
    }
  }

  /** A message that arrives while the app is in front shows its picture, if it brings one. */
  private static show({ data }: PushMessage): void {
    if (!data?.imageUrl) return;
    const notification = { imageUrl: data.imageUrl, imageAction: data.imageAction ?? data.link };
    platform.navigation
      .showOverlay({
        component: {
          name: "zarn.SilentNotificationScreen",
          passProps: { notification },
          options: { layout: { componentBackgroundColor: "transparent" } },
        },
      })
      .catch(() => undefined);
  }
}

import { Platform } from "react-native";
import { platform, type Subscription } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { PermissionsProvider } from "../device/PermissionsProvider";
import { Marketplace } from "../marketplace/Marketplace";
import { afterPayment } from "./afterPayment";
import { DeepLinkManager } from "./DeepLinkManager";
import { EventEmitter } from "./EventEmitter";

/** The phone's own push service: registration, token, and the notification that started the app. */
export class PushNotifications {
  static tokenRegisteredEmitter: Subscription | undefined;
  private static isInitialLinkUsed = false;

  static init(): void {
    if (Platform.OS === "ios") PushNotifications.initIOS();
    else PushNotifications.initAndroid();
  }

  static initIOS(): void {
    platform.notifications.register().catch(() => undefined);
    void PushNotifications.openInitialLink();
    PushNotifications.clear();
    PushNotifications.onRemoteNotificationRegistered();
  }

  static initAndroid(): void {
    PermissionsProvider.requestNotification(async () => {
      const token = await platform.notifications.getDeviceToken().catch(() => "");
      if (token) Analytics.trackPushToken(token);
    });
  }

  /** The phone may hand the link out again at each render of the app; the customer follows it once. */
  private static async openInitialLink(): Promise<void> {
    if (PushNotifications.isInitialLinkUsed) return;
    PushNotifications.isInitialLinkUsed = true;
    try {
      PushNotifications.openLink(await platform.notifications.getInitialLink());
    } catch {
      PushNotifications.isInitialLinkUsed = false;
    }
  }

  /**
   * Opens a notification's link, when there are tabs to open it on. Where the app was running, the customer may have
   * something open over them.
   */
  static openLink(url?: string, wasRunning = false): void {
    if (!url) return;
    Marketplace.linkFollowedAt = Date.now();
    void DeepLinkManager.onceTabRootsListen(() =>
      afterPayment(() => {
        if (wasRunning) DeepLinkManager.uncoverTabs();
        PushNotifications.handleOpenURL({ url });
      }),
    );
  }

  static handleOpenURL({ url }: { url: string }): void {
    afterPayment(() => {
      EventEmitter.handleDeepLink({ link: url });
      DeepLinkManager.track(url);
    });
  }

  static onRemoteNotificationRegistered(): void {
    PushNotifications.tokenRegisteredEmitter = platform.notifications.onRegistered(Analytics.trackPushToken);
  }

  static clear(): void {
    PushNotifications.tokenRegisteredEmitter?.remove();
    PushNotifications.tokenRegisteredEmitter = undefined;
  }
}

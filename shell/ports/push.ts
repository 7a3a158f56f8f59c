import type { CloudMessaging, NotificationManager, PushMessage } from "../../platform";
import { AppState, bringToForeground } from "../react-native/AppState";
import { Platform } from "../react-native/Platform";
import { element, phone } from "../react-native/phone";
import { restart } from "./application";
import { deviceInfo } from "./deviceInfo";
import { permissions } from "./permissions";
import { signal } from "./signal";

const registered = signal<string>();
const arrived = signal<PushMessage>();
const opened = signal<PushMessage>();

const launchKey = "phone:launch-notification";
const launchMessage: PushMessage | null = JSON.parse(sessionStorage.getItem(launchKey) ?? "null");
sessionStorage.removeItem(launchKey);

const token = async () => `push-${(await deviceInfo.getUniqueId()).replaceAll("-", "")}`;

/** The phone's system shows the message; a press on it opens the app unless something else is to happen. */
function showBanner(message: PushMessage, onPress = () => opened.emit(message)): void {
  const banner = element(
    "button",
    {
      type: "button",
      class: "phone-banner",
      dir: "auto",
      click: () => {
        banner.remove();
        bringToForeground();
        onPress();
      },
    },
    element("strong", { dir: "auto" }, message.title ?? "zarn"),
    element("span", { dir: "auto" }, message.body ?? ""),
  );
  phone().append(banner);
  setTimeout(() => banner.remove(), 8000);
}

export async function deliver(message: PushMessage): Promise<void> {
  if (AppState.currentState === "active") arrived.emit(message);
  if ((await permissions.check("notifications")) === "granted") showBanner(message);
}

/** What comes by another way than the app, which has no say in whether it shows. */
export function receive(
  { title, body, link }: Record<"title" | "body", string> & { link?: string },
  onPress?: () => void,
): void {
  showBanner({ title, body, data: link ? { link } : {} }, onPress);
}

/** The app is not running, and a press on this notification starts it. */
export function startFrom(message: PushMessage): void {
  sessionStorage.setItem(launchKey, JSON.stringify(message));
  restart();
}

export const notifications: NotificationManager = {
  async register() {
    await permissions.request("notifications");
    registered.emit(await token());
  },
  getInitialLink: async () => (Platform.OS === "ios" && launchMessage?.data?.link) || "",
  getInitialMessagingLink: async () => (Platform.OS === "android" && launchMessage?.data?.link) || "",
  getDeviceToken: token,
  onRegistered: registered.on,
};

export const cloudMessaging: CloudMessaging = {
  getToken: token,
  /** The token is that of the installation, which a running page can't outlive. */
  onTokenRefresh: () => ({ remove() {} }),
  onMessage: arrived.on,
  onOpened: opened.on,
  getInitial: async () => (Platform.OS === "android" ? launchMessage : null),
};

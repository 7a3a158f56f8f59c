import { Platform } from "react-native";
import { type NavigationHost, platform, type ScreenOptions, type Subscription } from "../../platform";

const TRAIL_LENGTH = 50;
const trail: string[] = [];

const modals: { opened: number; host?: NavigationHost } = { opened: 0 };
const countDown = () => {
  modals.opened = Math.max(0, modals.opened - 1);
};

export const NavigationUtil = {
  /** Remembers a screen for the reports of failed food requests; the newest fifty are kept. */
  addBreadcrumb(screenName: string): void {
    trail.push(screenName);
    if (trail.length > TRAIL_LENGTH) trail.shift();
  },
  breadcrumbs: (): string[] => [...trail],

  /** Crash reports then say which modals the customer had closed. */
  registerModalListeners: (): Subscription =>
    platform.navigation.onModalDismissed(({ componentId, componentName }) =>
      platform.crashReporter.addBreadcrumb({
        category: "modal.dismissed",
        message: componentName || componentId,
        level: "info",
      }),
    ),

  /** How many modals there are, with those that are just coming. */
  get numOfOpenedModals(): number {
    return modals.opened;
  },
  async countModal<Opened>(open: () => Promise<Opened>): Promise<Opened> {
    if (modals.host !== platform.navigation) {
      modals.host = platform.navigation;
      modals.opened = 0;
      modals.host.onModalDismissed(countDown);
    }
    modals.opened += 1;
    const opened = await open().catch((failure) => {
      countDown();
      throw failure;
    });
    if (opened === undefined) countDown();
    return opened;
  },

  /**
   * A modal that leaves part of the screen beneath it visible. Android has no sheets: there a modal covers all, and
   * is clear wherever it draws nothing.
   */
  getNonFullScreenModalOptions: (): ScreenOptions =>
    Platform.OS === "android"
      ? { modalPresentationStyle: "overCurrentContext", layout: { componentBackgroundColor: "transparent" } }
      : { modalPresentationStyle: "pageSheet" },
};

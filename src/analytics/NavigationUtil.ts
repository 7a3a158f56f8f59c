import { Platform } from "react-native";
import { platform, type ScreenOptions, type Subscription } from "../../platform";

const TRAIL_LENGTH = 50;
const trail: string[] = [];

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

  get numOfOpenedModals(): number {
    return platform.navigation.countModals();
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

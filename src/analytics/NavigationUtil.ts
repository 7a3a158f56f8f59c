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

  /** A modal that leaves part of the screen beneath it visible. */
  getNonFullScreenModalOptions: (): ScreenOptions => ({ modalPresentationStyle: "pageSheet" }),
};

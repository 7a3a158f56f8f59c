import type { ScreenOptions } from "../../platform";

const TRAIL_LENGTH = 50;
const trail: string[] = [];

export const NavigationUtil = {
  /** Remembers a screen for the reports of failed food requests; the newest fifty are kept. */
  addBreadcrumb(screenName: string): void {
    trail.push(screenName);
    if (trail.length > TRAIL_LENGTH) trail.shift();
  },
  breadcrumbs: (): string[] => [...trail],

  /** A modal that leaves part of the screen beneath it visible. */
  getNonFullScreenModalOptions: (): ScreenOptions => ({ modalPresentationStyle: "pageSheet" }),
};

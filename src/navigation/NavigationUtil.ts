import type { ScreenOptions } from "../../platform";

const trail: string[] = [];
const TRAIL_LENGTH = 50;

export class NavigationUtil {
  /** Remembers a screen for the reports of failed food requests; the newest fifty are kept. */
  static addBreadcrumb(screenName: string): void {
    trail.push(screenName);
    if (trail.length > TRAIL_LENGTH) trail.shift();
  }

  static breadcrumbs(): string[] {
    return [...trail];
  }

  /** A modal that leaves the screen beneath partly visible. */
  static getNonFullScreenModalOptions(): ScreenOptions {
    return { modalPresentationStyle: "pageSheet" };
  }
}

import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What a link opens is in front by then. */
const UNTIL_ARRIVED = 2500;

/** Shows what a screen has to say by itself only over that screen, and over nothing that a link has just opened. */
export function onceInFront(navigator: ScreenNavigator, show: () => void): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const appearance = navigator.onAppear(() => {
    clearTimeout(timer);
    const sinceLink = Date.now() - Marketplace.linkFollowedAt;
    timer = setTimeout(
      () => {
        if (!navigator.screenIsCurrentlyVisible()) return;
        appearance.remove();
        show();
      },
      Math.max(0, UNTIL_ARRIVED - sinceLink),
    );
  });
}

import { platform, type Subscription } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What a link opens is in front by then. */
const UNTIL_ARRIVED = 2500;

/** Shows what a screen has to say by itself only over that screen, and over nothing that a link has just opened. */
export function onceInFront(navigator: ScreenNavigator, show: () => void): void {
  const { navigation } = platform;
  /** Sheets, beneath which the screen stays visible. */
  const above = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let watches: readonly Subscription[] = [];
  const rest = () => {
    clearTimeout(timer);
    for (const watch of watches) watch.remove();
    above.clear();
  };
  const wait = () => {
    clearTimeout(timer);
    const sinceLink = Date.now() - Marketplace.linkFollowedAt;
    timer = setTimeout(
      () => {
        if (!navigator.screenIsCurrentlyVisible() || above.size > 0) return;
        rest();
        for (const visit of visits) visit.remove();
        show();
      },
      Math.max(0, UNTIL_ARRIVED - sinceLink),
    );
  };
  const visits = [
    navigator.onAppear(() => {
      rest();
      watches = [
        navigation.onScreenAppeared(({ componentId }) => {
          if (componentId !== navigator.componentId) above.add(componentId);
        }),
        navigation.onScreenDisappeared(({ componentId }) => {
          if (above.delete(componentId)) wait();
        }),
      ];
      wait();
    }),
    navigator.onDisappear(rest),
  ];
}

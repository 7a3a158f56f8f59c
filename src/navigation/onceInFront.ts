import { platform, type Subscription } from "../../platform";
import { arrivals } from "../links/arrivals";
import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "./ScreenNavigator";

/** What a link opens has been asked for by then. */
const UNTIL_ASKED_FOR = 2500;
const UNTIL_NEXT_LOOK = 250;

/** How long nothing is shown yet, since something else may be about to appear. */
const getPause = (): number =>
  Math.max(
    arrivals.areDue() ? UNTIL_NEXT_LOOK : 0,
    UNTIL_ASKED_FOR - (Date.now() - Marketplace.linkFollowedAt),
  );

/**
 * Shows what a screen has to say by itself, such as a question or an invitation, only over that screen, and over
 * nothing that a link has just opened. It waits for a quiet moment: what customers have come for opens by `onceSeen`.
 */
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
    timer = setTimeout(() => {
      if (!navigator.screenIsCurrentlyVisible() || above.size > 0) return;
      if (getPause() > 0) return wait();
      rest();
      for (const visit of visits) visit.remove();
      show();
    }, getPause());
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

/*
 * Turns presses on the dynamic tab into a way to the game, and tracks which game screen is showing
 * so that a press there doesn't open it again. The listeners share that one name and live until
 * the returned subscription is removed.
 */
import { platform, type Subscription } from "../../platform";
import { customerStatusHandler } from "../account/customerStatusHandler";
import { Analytics } from "../analytics/Analytics";
import { getLinkConnections, withLinks } from "../links/linkConnections";
import { Marketplace } from "../marketplace/Marketplace";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { CustomerState } from "../store/states";
import type { HomeContext } from "./HomeContext";

const GAME_TABS = "ZUR_BOTTOM_TABS";

/** The game comes with the links, after the first home. */
const open = () => withLinks(() => getLinkConnections().game.gotoZUR());

/** The third tab of the main shop may be the way into the prediction game, which opens over the shop. */
export function watchGameTab({ navigator, store }: HomeContext): Subscription {
  let shownGameScreen: string | undefined;

  const isTestOn = (name: string) => store.getState().settings.abTests[name]?.config?.enabled === 1;

  const press = (tabIndex: number): void => {
    // Both tests have to be on and the marketplace has to include the game; otherwise the tab
    // keeps its ordinary behaviour.
    if (!isTestOn("zur_entrypoint_v2") || !isTestOn("zur_v2") || !Marketplace.has("game")) return;
    if (tabIndex !== TabBarItemIndex.DYNAMIC || shownGameScreen) return;
    if (store.getState().customer.status !== CustomerState.SIGNED_IN) {
      // Passing press again, not just the opening, repeats the checks if the handler calls it.
      customerStatusHandler(navigator, () => press(tabIndex), open);
      return;
    }
    Analytics.trackTab(tabIndex);
    // A failed dismissal is swallowed, so the game opens either way.
    void platform.navigation
      .dismissAllModals()
      .catch(() => undefined)
      .then(open);
  };

  const { navigation } = platform;
  const subscriptions = [
    navigation.onTabPressed(({ tabIndex }) => press(tabIndex)),
    navigation.onScreenAppeared(({ componentName }) => {
      shownGameScreen = componentName.includes("ZUR") ? componentName : undefined;
    }),
    navigation.onScreenDisappeared(({ componentName }) => {
      // Comparing names keeps a late disappearance of one screen from clearing another that has
      // already appeared.
      if (componentName === shownGameScreen) shownGameScreen = undefined;
    }),
    navigation.onModalDismissed(({ componentId }) => {
      if (componentId === GAME_TABS) getLinkConnections().game.removeModalVisibility();
    }),
  ];
  return {
    remove: () => {
      for (const subscription of subscriptions) subscription.remove();
    },
  };
}

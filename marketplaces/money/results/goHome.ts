import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";

/** Who has accepted a request is on the history's tab: its own beginning isn't the home. */
export function goHome(navigator: ScreenNavigator): void {
  // Once it is gone, the screen can't lead anywhere.
  navigator.switchToTab(TabBarItemIndex.HOME);
  void navigator.popToRoot();
}

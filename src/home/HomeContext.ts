import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { AppStore } from "../store/appStore";

/** What the chores of a home screen work with. */
export interface HomeContext {
  navigator: ScreenNavigator;
  store: AppStore;
}

import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Opens the screens of the membership. `source` is the page that the customer comes from. */
export class VIPUtil {
  static showSavings(navigator: ScreenNavigator, source: string): void {
    void navigator.push({
      screen: "zarn.VIPSavingsOverviewScreen",
      passProps: { source },
      options: { bottomTabs: { visible: false } },
    });
  }
}

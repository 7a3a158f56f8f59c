import type { AbTest } from "../marketplace/WhoamiData";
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

  /** To join, or to change to another plan. */
  static showChangePlan(navigator: ScreenNavigator, source: string, onClose?: () => void): void {
    void navigator.showModal({
      screen: "zarn.VIPChangePlanScreen",
      passProps: { source, onClose },
      options: { bottomTabs: { visible: false } },
    });
  }

  /** Whether the shop speaks of the membership; only a test can say that it doesn't. */
  static isPassEnabled({ zarn_pass: pass }: Readonly<Record<string, AbTest | undefined>>): boolean {
    return Boolean(pass?.config?.enabled ?? true);
  }
}

import { I18n } from "../i18n/I18n";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { CharityData } from "./CheckoutData";

/** Says who gets the donations; there is nothing to show without a name and a picture. */
export function showCharity({ name, logo, message }: CharityData, navigator?: ScreenNavigator) {
  if (!name || !logo) return undefined;
  return () =>
    void navigator?.showOverlay({
      screen: "zarn.LearnMoreScreen",
      passProps: {
        icon: () => ({ uri: logo }),
        iconStyle: { width: 130, height: 80 },
        title: I18n.t("donate_to", { name }),
        textContent: message,
      },
    });
}

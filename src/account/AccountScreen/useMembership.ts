/*
 * Reads the membership from the store and hands the account's header its two entries, along with a
 * function that records the press and then pushes the membership's page.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { membershipParams } from "../../membership/membershipParams";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

/** How the membership presents itself in the account's header, and the way to its page. */
export function useMembership(navigator: ScreenNavigator) {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  const open = () => {
    AnalyticsZAT.track("account_header_button_zarnone", { curl: "/account", ...membershipParams(loyalty) });
    void navigator.push({ screen: "zarn.VIPSubscriptionScreen", passProps: { source: "/account" } });
  };
  // Loyalty, banners, account and either entry may be missing or null. Each case ends in an empty
  // object, so callers can read `title` without a check and find it undefined.
  const { headerButton, headerPill } = loyalty?.banners?.account ?? {};
  return { button: headerButton ?? {}, pill: headerPill ?? {}, open };
}

/*
 * Picks the card design for the current shop and gives it a shared press handler. The handler
 * first tracks the touch with the analytics of that shop, then opens the gift's link on a loader
 * screen. The cards get all props unchanged and decide themselves when a press is possible.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartFreebieData } from "../CartData";
import { DailyCard } from "./DailyCard";
import { MainCard } from "./MainCard";

export interface CartFreebiesItemProps {
  item: CartFreebieData;
  navigator: ScreenNavigator;
  /** The customer looks at the gift, which may now open. */
  showUnlockAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A gift that goes with the cart, or what is missing for it. */
export function CartFreebiesItem(props: CartFreebiesItemProps) {
  const { linkUrl } = props.item;
  const isMain = Marketplace.isZarn();
  // Relies on the cards for a link: DailyCard is disabled without one, and MainCard then leaves
  // out its button.
  const open = () => {
    if (isMain) AnalyticsZAT.track("freebie_click", { pn: "page_cart" });
    else Analytics.trackTouch({ eventAction: "touch_freebie_apply", eventLabel: linkUrl });
    void props.navigator.push({
      screen: "zarn.DynamicLoaderBackScreen",
      passProps: { unstructured: linkUrl },
    });
  };
  const Card = isMain ? MainCard : DailyCard;
  return <Card {...props} onPress={open} />;
}

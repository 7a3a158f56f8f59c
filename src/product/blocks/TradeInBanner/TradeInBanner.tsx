/*
 * Draws the trade-in row and runs the steps that a press begins. The press goes through
 * customerStatusHandler first; the action handed to it reports the tap and opens the assistant as
 * an overlay. When the assistant says it is done, the trade-in screen is pushed with the same
 * product and offer.
 */
import { customerStatusHandler } from "../../../account/customerStatusHandler";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { boxStyle } from "../../boxStyle";
import type { OfferData, ProductData } from "../../ProductDetailData";

export interface TradeInBannerProps {
  product: ProductData;
  offer?: OfferData;
  navigator: ScreenNavigator;
}

/**
 * The navigator is split off here, so passProps holds just the product and the offer, and the
 * screens are not handed the navigator as a prop.
 */
function tradeIn({ navigator, ...passProps }: TradeInBannerProps): void {
  AnalyticsZAT.track("touch_tradein_button", { oc: passProps.offer?.offer_code, tep: "banner", qty: 1 });
  // Only handed on here. The trade-in screen is pushed when the assistant calls this, not when the
  // banner is pressed.
  const onAssistantDone = () =>
    void navigator.push({
      screen: "zarn.TradeInScreen",
      passProps,
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  void navigator.showOverlay({
    screen: "zarn.TradeInAssistant",
    passProps: { ...passProps, onAssistantDone },
  });
}

/** Invites to hand in an old device against the product. */
export function TradeInBanner(props: TradeInBannerProps) {
  // The handler receives the press itself as well as the action, so the whole check can be started
  // over. For a signed-out customer nothing is tracked or opened as an overlay until the modal's
  // onSuccess is called. Naming `press` inside its own body works because it is read only when the
  // function runs.
  const press = () => customerStatusHandler(props.navigator, press, () => tradeIn(props));
  return (
    <Touchable accessibilityLabel={undefined} onPress={press} style={styles.row}>
      <Image source={ThemeManager.icons.tradeInPDPIcon()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("trade_in_banner_title")} <Text style={styles.link}>{I18n.t("trade_in_button")}</Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...boxStyle,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderBottomStartRadius: 8,
    borderBottomEndRadius: 8,
  },
  icon: { width: 28, height: 28 },
  text: { flex: 1, fontSize: 14 },
  link: { fontSize: 14, fontWeight: "bold", textDecorationLine: "underline", color: "$blueColor" },
});

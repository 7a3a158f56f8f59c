/*
 * Offers the buttons that lead away from a placed order: one to the terms for a trade-in,
 * otherwise one to the tracking steps and one back to shopping.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  orderNumber?: string;
  isTradeIn?: boolean;
  /**
   * Serves both the button here and the overlay with the tracking steps, so the two leave the
   * screen in the same way.
   */
  onContinueShopping: () => void;
}

/** The ways on from a placed order. */
export function Footer({ navigator, orderNumber, isTradeIn, onContinueShopping }: Props) {
  const showTrackSteps = () => {
    AnalyticsZAT.track("oc_track_button", { order_nr: orderNumber });
    void navigator.showOverlay({
      screen: "zarn.OrderConfirmationTrackStepsScreen",
      passProps: { continueShopping: onContinueShopping },
    });
  };
  // The confirmation screen is popped before the modal opens, so closing the terms leaves the
  // customer at the root. Only the language part of the locale enters the address: ar-SA gives
  // /uae-ar/.
  const showTradeInTerms = async () => {
    const { lang } = I18n.parseLocale(I18n.selectedLocale());
    await navigator.popToRoot();
    await navigator.showModal({
      screen: "zarn.WebViewScreenWithCancel",
      // The page is the same for every country.
      passProps: { uri: `${config.productionBaseUrl}/uae-${lang}/t&c-tradein?source=app` },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  };
  return (
    <View style={styles.footer}>
      {isTradeIn ? (
        <PrimaryButton title={I18n.t("trade_in_whats_next")} onPress={() => void showTradeInTerms()} />
      ) : (
        <>
          <PrimaryButton isOutlined title={I18n.t("track_update_order")} onPress={showTrackSteps} />
          <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={onContinueShopping} />
        </>
      )}
    </View>
  );
}

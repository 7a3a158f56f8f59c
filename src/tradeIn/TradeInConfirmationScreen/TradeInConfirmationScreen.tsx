/*
 * Loads the valuation of the chosen device and shows it with the purchase that it goes towards.
 * The record's state drives FeedbackView, which offers a new load on an error, and the valuation
 * is drawn only once there is data. The button hands the device's description to useTradeInOrder,
 * which files the order and opens the checkout.
 */
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import type { AddressData } from "../../address/AddressData";
import { useRecord } from "../../api/useRecord";
import { TradeInDevice } from "../../checkout/TradeInDevice";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import type { Purchase, TradeInValuation } from "../TradeInData";
import { TradeInGrades } from "../TradeInGrades";
import { TradeInPurchaseOverview } from "../TradeInPurchaseOverview";
import { TradeInService } from "../TradeInService";
import { wire } from "../wire";
import { styles } from "./styles";
import { useTradeInOrder } from "./useTradeInOrder";

export interface TradeInConfirmationScreenProps extends ScreenProps, Purchase {
  /** Where the old device is fetched, and the new one brought. */
  selectedAddressId: AddressData["id"];
  /**
   * Picks the valuation to load, and goes into the order as the device to trade in.
   */
  selectedAssetId: string;
}

/**
 * Fades from faint black to nothing, downwards under the header. The footer needs it the other way
 * round.
 */
const shadow = ["rgba(0, 0, 0, 0.08)", "rgba(0, 0, 0, 0)"];

/** What the old device is worth. From here the customer goes on to the checkout. */
export function TradeInConfirmationScreen(props: TradeInConfirmationScreenProps) {
  const { product, offer, selectedAssetId } = props;
  // The asset alone is not enough for the request: the partner and the SKU come from the product
  // and offer being bought.
  const { data, screenState, message, load } = useRecord(
    (assetId) =>
      TradeInService.getAssetDetails(
        assetId,
        wire.partnerOf({ product, offer }),
        wire.skuOf({ product, offer }),
      ),
    selectedAssetId,
  );
  // Takes the props whole, as they carry the navigator, both ids and the purchase that the order
  // needs.
  const { isLoading, goToCheckout } = useTradeInOrder(props);
  const { Gradient } = platform.views;

  // The device shown at the top and the one passed to the checkout come from the same valuation,
  // so they agree. The shadow colours are copied before reverse, which works in place and would
  // otherwise flip the shared array at each render, for the header too.
  const renderValuation = (valuation: TradeInValuation) => (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <TradeInDevice confirmationScreen device={wire.deviceOf(valuation)} />
        <View style={styles.value}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("trade_in_value_title")}
          </Text>
          <Text allowFontScaling style={styles.description}>
            {I18n.t("trade_in_value_description")}
          </Text>
          <TradeInGrades grades={wire.gradesOf(valuation)} />
        </View>
        <TradeInPurchaseOverview
          product={product}
          offer={offer}
          tradeInCoupon={wire.couponOf(valuation)}
          style={styles.purchase}
        />
      </ScrollView>
      <View style={styles.footer}>
        <Gradient colors={[...shadow].reverse()} style={styles.footerShadow} />
        <PrimaryButton
          title={I18n.t("trade_in_to_checkout")}
          isLoading={isLoading}
          onPress={() => goToCheckout(wire.deviceOf(valuation))}
          style={styles.button}
          textStyle={styles.label}
        />
      </View>
    </>
  );

  // The header's shadow comes after the content so that it is painted over what scrolls beneath
  // it.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => data && renderValuation(data)}
      </FeedbackView>
      <Gradient colors={shadow} style={styles.headerShadow} />
    </ScreenView>
  );
}

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
TradeInConfirmationScreen.options = () => ({
  topBar: { title: { text: I18n.t("trade_in_screen_title"), alignment: "center" as const } },
});

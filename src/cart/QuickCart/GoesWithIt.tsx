/*
 * Chooses what to suggest beside a product that was just added. Offers that came with the product
 * are shown as they are; without them, `Recommendations` gets a description of the added product
 * and the add-to-cart event to work from. Both ways receive the same navigator and store code, but
 * only the offers take `blockStyle`.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Recommendation } from "../../analytics/Recommendation";
import { Recommendations } from "../../catalog/Recommendations";
import { I18n } from "../../i18n/I18n";
import { useSame } from "../../utils/useSame";
import { FrequentlyBoughtTogether } from "../FrequentlyBoughtTogether";
import type { QuickCartProps } from "./QuickCart";
import { styles } from "./styles";

type Props = Pick<
  QuickCartProps,
  | "offerCode"
  | "skuConfig"
  | "quantity"
  | "recommendationToken"
  | "trackingParams"
  | "fbtOffers"
  | "parentContext"
  | "storeCode"
  | "navigator"
> & { blockStyle?: StyleProp<ViewStyle> };

/** What others bought with the product that was just added. */
export function GoesWithIt(props: Props) {
  const { offerCode, skuConfig, quantity, recommendationToken, trackingParams } = props;
  const { fbtOffers, parentContext, storeCode, navigator, blockStyle } = props;
  // This runs before the choice below because a hook must be called on every render, even when the
  // offers are shown and `data` goes unused.
  const data = useSame({
    offerCode,
    skuConfig,
    eventLocation: trackingParams?.eventLocation ?? "page_detail",
    quantity,
    recommendationToken,
  });
  // A missing list and an empty one both lead to the recommendations.
  return fbtOffers && fbtOffers.length > 0 ? (
    <FrequentlyBoughtTogether
      fbtOffers={fbtOffers}
      navigator={navigator}
      parentContext={parentContext}
      storeCode={storeCode}
      style={blockStyle}
    />
  ) : (
    <Recommendations
      event={Recommendation.EVENTS.ADD_TO_CART}
      title={I18n.t("frequently_bought_together")}
      data={data}
      storeCode={storeCode}
      navigator={navigator}
      style={styles.recommendations}
    />
  );
}

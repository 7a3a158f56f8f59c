/*
 * Draws the top of the order page: the reference number, the restaurant with status, dish count
 * and total, the question for a rating and the message of a failure. `FoodItemStatusView` stands
 * here twice, once for its button beside the number and once for the status beside the count; its
 * flags switch the other half off. The number, rating and failure parts are left out when they
 * don't apply, while the restaurant line stays but can't be pressed without an outlet code. The
 * block keeps no state, so ratings are passed up through `onSubmitFeedback`.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { openRestaurant } from "../../../../src/kit/FoodRestaurantBox/openRestaurant";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodMyOrderListStatuses, FoodTrackingSources } from "../../FoodConstants";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { FoodRatingInfo } from "../../rating/FoodRatingInfo";
import { FoodItemStatusView } from "../FoodItemStatusView";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { Block } from "./Block";

interface Props {
  order: FoodOrderDetailsData;
  navigator: ScreenNavigator;
  /**
   * Takes away the button beside the order number; the status beside the dish count stays.
   */
  hideTracking: boolean;
  onSubmitFeedback: (rating: FoodOrderRatingData) => void;
}

/** Which order it is, where it stands, and what the customer thinks of it. */
export function HeaderBlock({ order, navigator, hideTracking, onSubmitFeedback }: Props) {
  const { orderNr, orderRef, orderStatusCode, deliveryType, outletInfo, items = [], rating } = order;
  // An order without outlet info still draws, with code, name and logo undefined.
  const { outletCode, name, logoImage } = outletInfo ?? {};
  // Only an explicit `isRateable: false` stops the question for a delivered order. One with no
  // rating at all is still asked about, and a rating just submitted with false hides the question.
  const isRateable = orderStatusCode === FoodMyOrderListStatuses.DELIVERED && rating?.isRateable !== false;
  // Hands over the outlet and the source, but none of the order's dishes.
  const reorder = () =>
    openRestaurant(navigator, { outletCode, context: { sourceType: FoodTrackingSources.ORDER_DETAILS } });
  // The count in the restaurant line is of lines, not units: 3 rice and 2 tea are 2 dishes here
  // but 5 items in `ItemsBlock`. The failure message depends on its own text alone and shows
  // whatever the status is.
  return (
    <Block>
      {orderRef ? (
        <View style={styles.numberLine}>
          <Text style={styles.label}>
            {`${I18n.t("food_order_no")} `}
            <Text style={styles.number}>{orderRef}</Text>
          </Text>
          <FoodItemStatusView
            status={orderStatusCode}
            hideStatus
            hideButton={hideTracking}
            {...{ navigator, orderNr, outletCode, deliveryType }}
          />
        </View>
      ) : null}
      <Touchable
        accessibilityLabel={undefined}
        disabled={!outletCode}
        onPress={reorder}
        style={styles.restaurant}
      >
        <ImageCDN imageKey={logoImage} type="foodOutletLogo" resizeMode="contain" style={styles.logo} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <View style={styles.summary}>
            <View style={styles.status}>
              <FoodItemStatusView status={orderStatusCode} hideButton deliveryType={deliveryType} />
              <Text style={styles.summaryText}>{" . "}</Text>
            </View>
            <Text style={styles.summaryText}>
              {I18n.t("food_order_items", { count: items.length })}
              {" . "}
              <Price price={order.orderTotal} style={styles.summaryText} />
            </Text>
          </View>
        </View>
      </Touchable>
      {isRateable ? (
        <FoodRatingInfo
          mode="food"
          outletName={name}
          outletImage={logoImage}
          {...{ orderNr, navigator, rating, onSubmitFeedback }}
        />
      ) : null}
      {order.failedErrorMsg ? (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{order.failedErrorMsg}</Text>
        </View>
      ) : null}
    </Block>
  );
}

const styles = StyleSheet.create({
  numberLine: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1, fontSize: 14, color: "$foodSlateGray" },
  number: { fontWeight: "bold", color: "$foodChineseBlack" },
  restaurant: { flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 16, lineHeight: 20, fontWeight: "bold", color: "$foodChineseBlack" },
  summary: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  status: { flexDirection: "row", alignItems: "center" },
  summaryText: { fontSize: "$appFontSubhead", color: "$steelColor" },
  failure: {
    padding: 12,
    borderRadius: 10,
    backgroundColor: () => ThemeManager.colors.foodKellyGreenColor(0.07),
  },
  failureText: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
});

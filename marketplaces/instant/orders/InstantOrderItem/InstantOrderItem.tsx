/*
 * Draws one order as a row of a list: a header that leads to the details, the products, the count
 * and total, and below them tracking, rating and buying again where the order allows it. The row
 * loads nothing and keeps no state. What it shows comes from the order it is given, and after a
 * rating it calls onOrderItemUpdate so that the list can react.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAmount } from "../../../../src/utils/isAmount";
import { present } from "../../../../src/utils/present";
import { InstantOrderRating, isRatingShown } from "../../rating/InstantOrderRating";
import { rateOrder } from "../../rating/rateOrder";
import type { InstantListedOrder } from "../InstantOrderDetailsData";
import { openOrderTracking } from "../openOrder";
import { StatusLabel } from "../StatusLabel";
import { TrackButton } from "../TrackButton";
import { ProductStrip } from "./ProductStrip";

interface Props {
  order: InstantListedOrder;
  navigator: ScreenNavigator;
  /** The order was rated. */
  onOrderItemUpdate?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of the customer's orders. Every part of it leads somewhere. */
export function InstantOrderItem({ order, navigator, onOrderItemUpdate, style }: Props) {
  const { orderNr, placedOnText, status, statusColor, orderTotal, isTrackable, orderRating, canBuyAgain } =
    order;
  // Strip and count share this list. An order without items still draws its row and counts 0
  // products.
  const items = present(order.items);
  // Details, tracking and buying again go through this wrapper, so a second quick press does not
  // open the same screen twice. The product strip and rateOrder get the plain navigator.
  const screens = oneAtATime(navigator);
  const showDetails = () =>
    void screens.push({ screen: "zarn.InstantOrderDetailsScreen", passProps: { orderNr } });
  // The list hears of the rating through onRated before the thanks are shown. Without a handler
  // from the owner, undefined is passed on.
  const rate = (isEditing?: boolean) =>
    rateOrder(navigator, {
      isEditing,
      orderNumber: orderNr,
      location: "order_list",
      onRated: onOrderItemUpdate,
    });
  // Tracks the press first and then opens a modal, whereas the details are pushed onto the stack.
  const buyAgain = () => {
    AnalyticsZAT.track("buy_again_click", { oid: orderNr });
    void screens.showModal({ screen: "zarn.InstantBuyAgainScreen", passProps: { orderNr } });
  };
  // Kept in a variable because it is needed twice: for the footer as a whole and for the rating
  // within it. Without a rating and without canBuyAgain the footer is dropped, and its top border
  // with it.
  const hasRating = isRatingShown(orderRating);
  // The header is a Touchable of its own and does not wrap the row, so pressing a product or a
  // button does not open the details too. The count is that of the lines, not of the pieces: five
  // products with a quantity of 2 read as 5 products. The divider belongs to the total and
  // vanishes with it if orderTotal is no amount; a text such as "1,250.50" does count as one. The
  // owner's style comes last and can override the row's own.
  return (
    <View style={[styles.order, style]}>
      <Touchable accessibilityLabel={undefined} onPress={showDetails} style={styles.header}>
        <View style={styles.texts}>
          <Text style={styles.number}>{`#${orderNr}`}</Text>
          {placedOnText ? <Text style={styles.text}>{placedOnText}</Text> : null}
        </View>
        <StatusLabel status={status} statusColor={statusColor} />
        <Image source={ThemeManager.icons.instantArrowRightLarge()} style={styles.arrow} />
      </Touchable>
      <ProductStrip items={items} navigator={navigator} />
      <View style={styles.summary}>
        <Text style={styles.text}>{I18n.t("instant_order_list_item_count", { count: items.length })}</Text>
        {isAmount(orderTotal) ? (
          <>
            <View style={styles.divider} />
            <Price price={orderTotal} style={styles.total} />
          </>
        ) : null}
      </View>
      {isTrackable ? (
        <TrackButton
          estimatedDeliveryText={order.estimatedDeliveryText}
          onPress={() => openOrderTracking(screens, orderNr)}
          style={styles.track}
        />
      ) : null}
      {hasRating || canBuyAgain ? (
        <View style={styles.footer}>
          {hasRating ? <InstantOrderRating orderRating={orderRating ?? {}} onPressRateOrder={rate} /> : null}
          {canBuyAgain ? (
            <Button
              title={I18n.t("instant_buy_again")}
              onPress={buyAgain}
              renderBefore={() => (
                <Image source={ThemeManager.icons.instantBuyAgain()} style={styles.againIcon} />
              )}
              style={styles.again}
              textStyle={styles.againText}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * texts takes the free width with flex: 1, which moves the status and the arrow to the end of the
 * header. The automatic start margin of again does the same for the button in the footer, also
 * when no rating stands before it. order sets no horizontal padding, so header, summary, track and
 * footer bring their own edge spacing.
 */
const styles = StyleSheet.create({
  order: { gap: 12, marginBottom: 8, paddingVertical: 14, backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: "$edgeSpacing" },
  texts: { flex: 1, gap: 2 },
  number: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 13, color: "$instantGrayColor" },
  arrow: { width: 14, height: 14 },
  summary: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: "$edgeSpacing" },
  divider: { width: 1, height: 14, backgroundColor: "$borderColor" },
  total: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  track: { marginHorizontal: "$edgeSpacing" },
  // Large letters put the button beneath the rating.
  footer: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 12,
    marginHorizontal: "$edgeSpacing",
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
  again: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 38,
    marginStart: "auto",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  againIcon: { width: 16, height: 16, marginEnd: 6 },
  againText: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
});

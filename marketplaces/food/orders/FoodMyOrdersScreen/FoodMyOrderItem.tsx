/*
 * Draws an order as a row with logo, outlet name, date, number of dishes, total and status. A
 * touch area fills the space behind the row and opens the order's details, while the views in
 * front of it let touches through. Only the status view remains open to touches of its own, and it
 * gets the navigator and the codes it needs to act on them.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodMyOrderListStatuses } from "../../FoodConstants";
import { FoodDateUtil } from "../../FoodDateUtil";
import { FoodItemStatusView } from "../FoodItemStatusView";
import type { FoodMyOrderData } from "../FoodMyOrderData";

interface Props {
  order: FoodMyOrderData;
  navigator: ScreenNavigator;
}

/** One order of the customer's list. */
export function FoodMyOrderItem({ order, navigator }: Props) {
  // An order without items counts as 0 dishes. The default covers undefined only; null would still
  // fail at `items.length`.
  const { orderNr, createdAt, items = [], orderTotal, orderStatusCode, deliveryType, outletInfo } = order;
  const open = () =>
    void navigator.push({ screen: "zarn.FoodMyOrderDetailsScreen", passProps: { orderNumber: orderNr } });
  // The touch area is a sibling of the row and not its parent, so the action button isn't nested
  // inside another button. It comes first and thus lies beneath the row. "box-none" lets a view's
  // own surface pass touches on while its children still take them; "none" shuts out the children
  // too. A new view in the row needs one of these, or it blocks the way to the details. The label
  // is what names the touch area to a screen reader, since it has no content.
  return (
    <View>
      <Touchable accessibilityLabel={outletInfo?.name} onPress={open} style={styles.touchArea} />
      <View pointerEvents="box-none" style={styles.row}>
        <View pointerEvents="none">
          <ImageCDN
            imageKey={outletInfo?.logoImage}
            type="foodOutletLogo"
            resizeMode="contain"
            style={styles.logo}
          />
        </View>
        <View pointerEvents="box-none" style={styles.content}>
          <View pointerEvents="none" style={styles.texts}>
            <Text numberOfLines={2} style={styles.name}>
              {outletInfo?.name}
            </Text>
            <Text style={styles.summary}>
              {FoodDateUtil.format(createdAt, "DD MMM YYYY")}
              {" · "}
              {I18n.t("food_order_items", { count: items.length })}
              {" · "}
              <Price price={orderTotal} style={styles.summary} />
            </Text>
          </View>
          <FoodItemStatusView
            status={orderStatusCode}
            hideStatus={orderStatusCode === FoodMyOrderListStatuses.SCHEDULED}
            deliveryType={deliveryType}
            navigator={navigator}
            orderNr={orderNr}
            outletCode={outletInfo?.outletCode}
          />
        </View>
        <View pointerEvents="none">
          <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
        </View>
      </View>
    </View>
  );
}

/**
 * The touch area is stretched to the edges of the outer view, whose height comes from the row. It
 * therefore also carries the background and the bottom line of the whole item.
 */
const styles = StyleSheet.create({
  touchArea: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
    backgroundColor: "$whiteColor",
  },
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 12,
    padding: "$edgeSpacing",
  },
  logo: { width: 50, height: 50, borderRadius: 8 },
  content: { flex: 1, gap: 8 },
  texts: { gap: 4 },
  name: { fontSize: 16, lineHeight: 20, fontWeight: "bold", color: "$foodChineseBlack" },
  summary: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  arrow: { width: 16, height: 16, marginTop: 2 },
});

/*
 * Draws one line with an order's status and a button beside it. The status is translated through a
 * table picked by the delivery type, while the button depends on whether the order has come to its
 * end: ordering again if so, tracking if not. The two halves are independent, and either can be
 * hidden or be absent for lack of data while the other stays.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { openRestaurant } from "../../../../src/kit/FoodRestaurantBox/openRestaurant";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import {
  FoodMyOrderListStatuses,
  FoodOrderTrackingBackModes,
  FoodTrackingSources,
} from "../../FoodConstants";
import { isFinal, isUnhappyEnd } from "../orderStatuses";

interface Props {
  /** One of `FoodMyOrderListStatuses`. */
  status?: string;
  deliveryType?: string;
  hideStatus?: boolean;
  hideButton?: boolean;
  /** These three are for the button. */
  navigator?: ScreenNavigator;
  orderNr?: string;
  outletCode?: string;
}

/**
 * Gives the key of the text for each status; the two pending ones share theirs. A status that
 * isn't listed draws no words, and the button doesn't depend on this table.
 */
const texts: Readonly<Record<string, string>> = {
  [FoodMyOrderListStatuses.PENDING]: "food_status_pending",
  [FoodMyOrderListStatuses.PENDING_ACCEPTANCE]: "food_status_pending",
  [FoodMyOrderListStatuses.ACCEPTED]: "food_status_accepted",
  [FoodMyOrderListStatuses.READY_FOR_PICKUP]: "food_status_ready",
  [FoodMyOrderListStatuses.PICKED_UP]: "food_status_on_the_way",
  [FoodMyOrderListStatuses.DELIVERED]: "food_status_delivered",
  [FoodMyOrderListStatuses.UN_DELIVERED]: "food_status_undelivered",
  [FoodMyOrderListStatuses.CANCELLED]: "food_status_canceled",
  [FoodMyOrderListStatuses.REJECTED]: "food_status_rejected",
  [FoodMyOrderListStatuses.FAILED]: "food_status_failed",
  [FoodMyOrderListStatuses.SCHEDULED]: "food_status_scheduled",
};
/** Who collects the food has it as soon as it leaves the restaurant. */
const textsOfPickup: typeof texts = {
  ...texts,
  [FoodMyOrderListStatuses.PICKED_UP]: "food_status_collected",
  [FoodMyOrderListStatuses.DELIVERED]: "food_status_collected",
};

/** Where an order stands, and what can be done about it: follow it, or have the same again. */
export function FoodItemStatusView(props: Props) {
  const { status = "", deliveryType, hideStatus, hideButton } = props;
  // `PICKED_UP` gives "food_status_collected" for "self_pickup" and "food_status_on_the_way" for
  // any other delivery type, a missing one included.
  const text = (deliveryType === "self_pickup" ? textsOfPickup : texts)[status];
  // The place of the status is drawn even when it is empty: with `space-between` it keeps the
  // button at the end of the line, where a lone child would move to the start.
  return (
    <View pointerEvents="box-none" style={styles.line}>
      {/* Where the line lies on something that can be pressed, only its button is in the way. */}
      <View pointerEvents="none" style={styles.statusPlace}>
        {text && !hideStatus ? (
          <Text
            style={[
              styles.status,
              status === FoodMyOrderListStatuses.DELIVERED && styles.delivered,
              isUnhappyEnd(status) && styles.canceled,
            ]}
          >
            {I18n.t(text)}
          </Text>
        ) : null}
      </View>
      {hideButton ? null : <ActionButton {...props} />}
    </View>
  );
}

/**
 * Picks one of two buttons, or none if what it needs is missing. It gets the props as they came,
 * so `status` can be undefined here.
 */
function ActionButton({ status, navigator, orderNr, outletCode }: Props) {
  // Checked before the kind of button is chosen, so without an order number neither is drawn.
  if (!navigator || !orderNr) return null;
  if (isFinal(status)) {
    // A finished order without its restaurant's code gets no button at all; it doesn't fall
    // through to tracking.
    if (!outletCode) return null;
    // Travels with the restaurant's code and names this button as the place it was opened from.
    const context = { sourceType: FoodTrackingSources.ORDER_DETAILS_BTN };
    return (
      <Button
        title={I18n.t("food_order_again_item_button")}
        onPress={() => openRestaurant(navigator, { outletCode, context })}
        renderBefore={() => (
          <Image source={ThemeManager.icons.dailyReorder()} style={[styles.icon, styles.accent]} />
        )}
        style={[styles.button, styles.reorder]}
        textStyle={styles.reorderText}
      />
    );
  }
  // `void` drops the result of `push`, as nothing here waits for the screen. The order number
  // tells the tracking screen what to follow, and the bottom tabs are hidden while it is open.
  const track = () =>
    void navigator.push({
      screen: "zarn.FoodOrderTrackingScreen",
      passProps: { orderNr, backMode: FoodOrderTrackingBackModes.POP, allowPopGesture: true },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  return (
    <Button
      title={I18n.t("food_track_order")}
      onPress={track}
      renderBefore={() => <Image source={ThemeManager.icons.rider()} style={[styles.icon, styles.white]} />}
      style={[styles.button, styles.track]}
      textStyle={styles.trackText}
    />
  );
}

/**
 * The two buttons swap their colours: white on the accent for tracking, the accent on white for
 * ordering again. They share size and border through `button`, and the icons are tinted to match
 * the text beside them.
 */
const styles = StyleSheet.create({
  // Large letters put the button beneath the status.
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  statusPlace: { flexShrink: 1 },
  status: { fontSize: "$appFontSubhead", color: "$steelColor" },
  delivered: { color: "$greenColor" },
  canceled: { color: "$fadedRedColor" },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minWidth: 110,
    minHeight: 34,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 10,
  },
  track: { backgroundColor: "$accentColor" },
  trackText: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
  reorder: { backgroundColor: "$whiteColor" },
  reorderText: { fontSize: 12, fontWeight: "bold", color: "$accentColor" },
  icon: { width: 14, height: 14 },
  accent: { tintColor: "$accentColor" },
  white: { tintColor: "$whiteColor" },
});
